/*
 * Asks the phone for biometric proof through `expo-local-authentication`, which is imported only
 * when needed.
 */
import type { Biometrics } from './contract';

const CANCELLED: readonly string[] = ['user_cancel', 'app_cancel', 'system_cancel'];

export const biometrics: Biometrics = {
  isAvailable: async () => {
    const kit = await import('expo-local-authentication');
    return (await kit.hasHardwareAsync()) && (await kit.isEnrolledAsync());
  },
  authenticate: async ({ title, cancel }) => {
    const kit = await import('expo-local-authentication');
    const result = await kit.authenticateAsync({ promptMessage: title, cancelLabel: cancel });
    // `error` exists only on a failure. One outside `CANCELLED` gives false for both fields, so
    // callers can tell a failed attempt from a cancelled one.
    return {
      success: result.success,
      isCancelled: !result.success && CANCELLED.includes(result.error),
    };
  },
};
