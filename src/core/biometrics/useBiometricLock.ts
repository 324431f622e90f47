import { useEffect, useState } from 'react';
import { getStorage } from '../storage/getStorage';
import { callBiometricAuth, isBiometricAuthAvailable } from './biometricAuth';

/** Lets the lock render first, so that it stands behind the system's prompt. */
const PROMPT_DELAY = 100;

/** Only a passed prompt opens the lock, or a device on which nobody could pass one. */
async function isUnlocked(): Promise<boolean> {
  if (!(await isBiometricAuthAvailable())) return true;
  const { success } = await callBiometricAuth();
  return success;
}

/**
 * Whether what the caller shows stays behind the lock, and the setter that opens it. The switch is
 * read once: turning it on doesn't lock out the person who is using the client.
 */
export function useBiometricLock() {
  const [isLocked, setIsLocked] = useState(() => getStorage().isBiometricEnabled);

  // biome-ignore lint/correctness/useExhaustiveDependencies: one attempt, for the lock that was up at first.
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
