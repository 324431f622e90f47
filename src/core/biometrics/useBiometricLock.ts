import { useEffect, useState } from 'react';
import { getStorage } from '../storage/getStorage';
import { callBiometricAuth, isBiometricAuthAvailable } from './biometricAuth';

/** Delay in ms of the system prompt, so that the lock screen is rendered behind it first. */
const PROMPT_DELAY = 100;

/** True when the prompt was passed, or when the device has no biometrics to ask for. */
async function isUnlocked(): Promise<boolean> {
  if (!(await isBiometricAuthAvailable())) return true;
  const { success } = await callBiometricAuth();
  return success;
}

/**
 * Returns whether the client is locked, and a setter to unlock it. The setting is read once, on
 * mount: when somebody switches it on, they are not locked out at once.
 */
export function useBiometricLock() {
  const [isLocked, setIsLocked] = useState(() => getStorage().isBiometricEnabled);

  // biome-ignore lint/correctness/useExhaustiveDependencies: one attempt, on mount.
  useEffect(() => {
    if (!isLocked) return;
    let isShown = true;
    const timer = setTimeout(async () => {
      const isOpen = await isUnlocked().catch(() => false);
      if (isShown && isOpen) setIsLocked(false);
    }, PROMPT_DELAY);
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, []);

  return [isLocked, setIsLocked] as const;
}
