type BiometricOutcome = { success: boolean; isCancelled: boolean };

export type Biometrics = {
  isAvailable: () => Promise<boolean>;
  /** Shows the system prompt, which also accepts the device's PIN or pattern. May fail. */
  authenticate: (texts: { title: string; cancel?: string }) => Promise<BiometricOutcome>;
};
