export type Keychain = {
  /** The secret kept under the service name, or null. Fails when the keychain can't be read. */
  get: (service: string) => Promise<string | null>;
  /** False when the keychain reports that nothing was written. */
  set: (service: string, secret: string) => Promise<boolean>;
  remove: (service: string) => Promise<void>;
};
