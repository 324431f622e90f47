/** What a simulated phone starts with. */
export type PhonePlan = {
  /** Path of the client's bundle. */
  bundle: string;
  /** Port of the local service, and the host name that selects the journey's world there. */
  port: string;
  world: string;
  /** Start time in milliseconds. By default the phone has the system's time. */
  now?: number;
  isRightToLeft: boolean;
  /** Content of the client's key-value stores, by the store's id, as an earlier session left it. */
  stores: Record<string, Record<string, string>>;
  keychain: Record<string, string>;
};

/** Environment variable that passes the plan to the phone's process as JSON. */
export const PLAN_VARIABLE = 'PHONE_PLAN';

/**
 * Host name of the service in the client's settings. Each request replaces it, so that one bundle
 * works with every world and port.
 */
export const SERVICE_NAME = 'service.localhost';

/**
 * Host name to which the client sends its usage events. In production, that is an external service.
 */
export const EVENTS_NAME = 'events.localhost';
