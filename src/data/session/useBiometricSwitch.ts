import { useEffect, useState } from 'react';
import { callBiometricAuth, isBiometricAuthAvailable } from '@/core/biometrics/biometricAuth';
import { getStorage } from '@/core/storage/getStorage';
import { useAnalytics } from '@/core/telemetry/useAnalytics';

export const BIOMETRIC_EVENTS = { ENABLED_BIOMETRIC: 'enabled biometric' } as const;

/** State of the switch that locks the client with face or fingerprint. */
export function useBiometricSwitch(sayFailure: () => void) {
  const { trackEvent } = useAnalytics();
  const [isAvailable, setIsAvailable] = useState(false);
  const [isEnabled, setIsEnabled] = useState(() => getStorage().isBiometricEnabled);

  useEffect(() => {
    let isShown = true;
    void isBiometricAuthAvailable().then((answer) => {
      if (isShown) setIsAvailable(answer);
    });
    return () => {
      isShown = false;
    };
  }, []);

  /**
   * The prompt is also needed for switching the lock off, because somebody else may hold the phone.
   */
  async function toggle() {
    if (!(await isBiometricAuthAvailable())) return;
    const isPassed = await callBiometricAuth().then(
      ({ success }) => success,
      () => false,
    );
    if (!isPassed) {
      sayFailure();
      return;
    }
    const enabled = !isEnabled;
    getStorage().isBiometricEnabled = enabled;
    setIsEnabled(enabled);
    void trackEvent(BIOMETRIC_EVENTS.ENABLED_BIOMETRIC, { enabled });
  }

  return { isAvailable, isEnabled, toggle };
}
