type BiometricOutcome = { success: boolean; isCancelled: boolean };

export type Biometrics = {
  isAvailable: () => Promise<boolean>;
  /** Raises the system prompt, with the device's code as the other way in. May fail. */
  authenticate: (texts: { title: string; cancel?: string }) => Promise<BiometricOutcome>;
};
