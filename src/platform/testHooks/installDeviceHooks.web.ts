import type { LocalNotification } from '../localNotifications/contract';
import type { PushMessage } from '../push/contract';
import { Signal } from '../shared/Signal';
import type { DeviceHooks, DeviceRecord, DeviceReport } from './contract';

declare global {
  interface Window {
    device: DeviceHooks;
  }
}

const REPORT = 'device-hooks:report';
const RECORD = 'device-hooks:record';

const emptyRecord = (): DeviceRecord => ({
  events: [],
  errors: [],
  crashNotes: [],
  crashes: [],
  shared: [],
  copied: [],
  opened: [],
  notifications: [],
  badge: 0,
  topics: [],
  formerTokens: 0,
});

function restore<Value>(key: string, fallback: Value): Value {
  const text = sessionStorage.getItem(key);
  return text === null ? fallback : JSON.parse(text);
}

class InstalledHooks implements DeviceHooks {
  report: Partial<DeviceReport> = restore(REPORT, {});
  record: DeviceRecord = restore(RECORD, emptyRecord());

  readonly onChange = new Signal();
  readonly onLink = new Signal<[string]>();
  readonly onMessage = new Signal<[PushMessage]>();
  readonly onMessagePress = new Signal<[PushMessage]>();
  readonly onNotificationPress = new Signal<[LocalNotification]>();

  constructor() {
    addEventListener('pagehide', () => {
      sessionStorage.setItem(RECORD, JSON.stringify(this.record));
    });
  }

  set = (changes: Partial<DeviceReport>) => {
    this.report = { ...this.report, ...changes };
    sessionStorage.setItem(REPORT, JSON.stringify(this.report));
    this.onChange.emit();
  };

  reset = () => {
    this.report = {};
    this.record = emptyRecord();
    sessionStorage.removeItem(REPORT);
    this.onChange.emit();
  };

  /**
   * Returned only once, as on a phone: after a restart the same press must not be handled again.
   */
  takeLaunchMessage(): PushMessage | undefined {
    const { launchMessage } = this.report;
    if (launchMessage) this.set({ launchMessage: undefined });
    return launchMessage;
  }

  openLink = (link: string) => this.onLink.emit(link);
  openScreen: DeviceHooks['openScreen'] = () => {
    throw new Error('The client has not started yet');
  };
  deliverMessage = (message: PushMessage) => this.onMessage.emit(message);
  pressMessage = (message: PushMessage) => this.onMessagePress.emit(message);
  pressNotification = (notification: LocalNotification) =>
    this.onNotificationPress.emit(notification);
}

export function installDeviceHooks(): InstalledHooks {
  const hooks = new InstalledHooks();
  window.device = hooks;
  return hooks;
}
