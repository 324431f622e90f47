export type DeviceFacts = {
  /** Stays the same until the client is removed; survives sign-out. */
  uniqueId: string;
  serialNumber: string;
  brand: string;
  name: string;
  systemVersion: string;
  appVersion: string;
  hasGoogleServices: boolean;
  hasHuaweiServices: boolean;
};

export type Device = {
  getFacts: () => DeviceFacts;
  getRandomBytes: (count: number) => Uint8Array;
  /** Whether the device shows 12-hour times (5 PM instead of 17:00). */
  usesHalfDays: () => boolean;
};
