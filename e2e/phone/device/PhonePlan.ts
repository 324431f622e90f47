/** What a phone has before its client starts. */
export type PhonePlan = {
  /** The client's script. */
  bundle: string;
  /** Where the local service listens, and the name of the world that the phone lives in. */
  port: string;
  world: string;
  /** Milliseconds; the system's own time if left out. */
  now?: number;
  isRightToLeft: boolean;
  /** What the client has kept since an earlier visit, by store. */
  stores: Record<string, Record<string, string>>;
  keychain: Record<string, string>;
};

/** The plan goes to the phone's process as a text, in this variable. */
export const PLAN_VARIABLE = 'PHONE_PLAN';

/** The service's address in the client's settings: one bundle serves every world and port. */
export const SERVICE_NAME = 'service.localhost';

/** Where the client's settings send what people do; a company has this from somebody else. */
export const EVENTS_NAME = 'events.localhost';
