import { useRef, useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { wait } from '@/utils/wait';

/** In ms. A second press must not approve the new values before anybody has read them. */
const REST = 1000;

/**
 * True if the request is still as it was read, false if it was changed, and `decided` if it no
 * longer waits for this person.
 */
export type Standing = boolean | 'decided';

/**
 * For deciding on a request that was loaded some time ago: `check` resolves to false when the
 * request has changed since. `showChanged` then loads the new values, and the person decides again.
 */
export function useChangeCheck(
  isCurrent: () => Promise<Standing>,
  showChanged: (standing: false | 'decided') => unknown = () => {},
) {
  const { t } = useTranslation();
  const [isChecking, setIsChecking] = useState(false);
  // A second press may come before the next render.
  const isRunning = useRef(false);

  async function look(): Promise<boolean> {
    const standing = await isCurrent();
    if (standing === true) return true;
    Toast.info({
      title: t(standing ? 'label.request_not_waiting' : 'label.request_has_changed'),
    });
    await showChanged(standing);
    await wait(REST);
    return false;
  }

  async function check(): Promise<boolean> {
    if (isRunning.current) return false;
    isRunning.current = true;
    setIsChecking(true);
    const isUnchanged = await look().catch((failure) => {
      toastFailure(failure);
      return false;
    });
    isRunning.current = false;
    setIsChecking(false);
    return isUnchanged;
  }

  return { check, isChecking };
}
