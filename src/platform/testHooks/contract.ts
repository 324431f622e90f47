import type { AppStateStatus } from '../appState/contract';
import type { DeviceFacts } from '../device/contract';
import type { IdentityResult } from '../identity/contract';
import type { LocalNotification } from '../localNotifications/contract';
import type { LocationPermission } from '../location/contract';
import type { NotificationPermission, PushMessage } from '../push/contract';
import type { ErrorReport, TelemetryValues } from '../telemetry/contract';

/** What the phone would report. For values that a test leaves out, the browser's own are used. */
export type DeviceReport = {
  facts: Partial<DeviceFacts>;
  position: { latitude: number; longitude: number; accuracy?: number };
  isPositionMocked: boolean;
  /** Whether an app on the device fakes positions. */
  isMockingDetected: boolean;
  areLocationServicesEnabled: boolean;
  locationPermission: LocationPermission;
  /** The permission that the person chooses when the client asks for the location. */
  locationPermissionAnswer: LocationPermission;
  /** The person has refused the camera for good. */
  isCameraBlocked: boolean;
  notificationPermission: NotificationPermission;
  notificationPermissionAnswer: NotificationPermission;
  biometrics: 'unavailable' | 'passes' | 'fails' | 'cancelled' | 'throws';
  isOnline: boolean;
  appState: AppStateStatus;
  /** How the prompts of Microsoft, Google and the sign-in challenge end. */
  identity: IdentityResult;
  launchLink: string;
  /** The notification whose press launched the client. */
  launchMessage: PushMessage;
};

/** What the client has sent or shown outside of itself, oldest first; kept over a reload. */
export type DeviceRecord = {
  events: { name: string; person: string | null; values: TelemetryValues }[];
  errors: (ErrorReport & { person: string | null })[];
  crashNotes: string[];
  crashes: string[];
  shared: { title?: string; text?: string; url?: string }[];
  copied: string[];
  /** Addresses opened outside the client, and pages of the system settings ("settings:location"). */
  opened: string[];
  notifications: LocalNotification[];
  badge: number;
  /** Push topics that the device is subscribed to, as "service:topic". */
  topics: string[];
  /** How many push tokens were deleted. */
  formerTokens: number;
};

/** `window.device` of a browser build made with device hooks. */
export type DeviceHooks = {
  readonly report: Partial<DeviceReport>;
  readonly record: DeviceRecord;
  /** Changes the report at once and keeps it over a reload, so that a test can prepare a start. */
  set: (changes: Partial<DeviceReport>) => void;
  /** Forgets every reported value and everything recorded. */
  reset: () => void;
  openLink: (link: string) => void;
  /** Opens a screen by its route, as a press somewhere in the client would. */
  openScreen: (route: string, params?: object) => void;
  /** A push message that arrives, in the foreground or the background, as `appState` says. */
  deliverMessage: (message: PushMessage) => void;
  /** A press on a notification that came while the client was in the background. */
  pressMessage: (message: PushMessage) => void;
  /** A press on a notification that the client displayed itself. */
  pressNotification: (notification: LocalNotification) => void;
};
