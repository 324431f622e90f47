import { useId } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { createPersonalStore } from '@/core/session/createPersonalStore';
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

type Button = 'approve' | 'reject';

/** By the name of each running check, the button that was pressed. */
const useChecks = createPersonalStore<Partial<Record<string, Button>>>(() => ({}));

/**
 * For deciding on a request that was loaded some time ago: `check` resolves to false when the
 * request has changed since. `showChanged` then loads the new values, and the person decides again.
 * Only one check with a `name` runs at a time, wherever it was started: the row of a list may show
 * another request by its end.
 */
export function useChangeCheck(
  isCurrent: () => Promise<Standing>,
  showChanged: (standing: false | 'decided') => unknown = () => {},
  name?: string,
) {
  const { t } = useTranslation();
  const ownName = useId();
  const key = name ?? ownName;
  const checked = useChecks((running) => running[key]);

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

  async function check(button: Button = 'approve'): Promise<boolean> {
    if (useChecks.getState()[key]) return false;
    useChecks.setState({ [key]: button });
    const isUnchanged = await look().catch((failure) => {
      toastFailure(failure);
      return false;
    });
    useChecks.setState({ [key]: undefined });
    return isUnchanged;
  }

  return { check, isChecking: checked !== undefined, isRejectChecked: checked === 'reject' };
}
