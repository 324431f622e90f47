/*
 * Answers biometric requests in the browser from the test hooks; without them there is no
 * biometrics.
 */
import { hooks } from '../testHooks/hooks.web';
import type { Biometrics } from './contract';

const read = () => hooks?.report.biometrics ?? 'unavailable';

export const biometrics: Biometrics = {
  isAvailable: async () => read() !== 'unavailable',
  authenticate: async () => {
    const answer = read();
    if (answer === 'throws' || answer === 'unavailable') {
      throw new Error('The biometric prompt is not available');
    }
    // An answer other than `passes` or `cancelled` counts as a failed attempt.
    return { success: answer === 'passes', isCancelled: answer === 'cancelled' };
  },
};
