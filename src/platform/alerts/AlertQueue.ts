import { Signal } from '../shared/Signal';
import type { AlertButton, AlertOptions, Alerts } from './contract';

export type QueuedAlert = {
  readonly title: string;
  readonly message: string;
  readonly buttons: readonly AlertButton[];
  readonly options: AlertOptions;
};

const sameText = (one: QueuedAlert, other: QueuedAlert) =>
  one.title === other.title &&
  one.message === other.message &&
  one.buttons.length === other.buttons.length &&
  one.buttons.every((button, index) => button.text === other.buttons[index]?.text);

/** One alert is open at a time, the others wait behind it. */
export class AlertQueue implements Alerts {
  private alerts: readonly QueuedAlert[] = [];
  private readonly changes = new Signal();
  readonly subscribe = this.changes.add;

  getOpen = (): QueuedAlert | undefined => this.alerts[0];

  alert: Alerts['alert'] = (title, message = '', buttons = [], options = {}) => {
    const added = { title, message, buttons, options };
    if (this.alerts.some((alert) => sameText(alert, added))) return;
    this.change([...this.alerts, added]);
  };

  /**
   * Without `button`, the alert was dismissed. The alert leaves the queue before its handler runs,
   * so that the handler may show the same alert again.
   */
  close = (alert: QueuedAlert, button?: AlertButton) => {
    if (!this.alerts.includes(alert)) return;
    this.change(this.alerts.filter((other) => other !== alert));
    if (button) button.onPress?.();
    else alert.options.onDismiss?.();
  };

  clear = () => this.change([]);

  private change(alerts: readonly QueuedAlert[]) {
    this.alerts = alerts;
    this.changes.emit();
  }
}
