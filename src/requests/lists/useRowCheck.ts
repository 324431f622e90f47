import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { nameRow } from '@/data/requests/decidedNames';
import { isRowCurrent } from '@/data/requests/lists/isRowCurrent';
import { refreshRequestLists } from '@/data/requests/lists/refreshRequestLists';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { wait } from '@/utils/wait';

/** In ms. A second press must not approve the new values before anybody has read them. */
const REST = 1000;

/**
 * For approving within a list: `check` resolves to false when the request has changed since the row
 * was loaded. The row then shows the new values, and the person decides again.
 */
export function useRowCheck(item: RequestApprovalItem) {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const [isChecking, setIsChecking] = useState(false);
  // A second press may come before the next render.
  const isRunning = useRef(false);

  async function look(): Promise<boolean> {
    if (await isRowCurrent(queryClient, item)) return true;
    Toast.info({ title: t('label.request_has_changed') });
    await refreshRequestLists(queryClient, (row) => nameRow(row) === nameRow(item));
    await wait(REST);
    return false;
  }

  async function check(): Promise<boolean> {
    if (isRunning.current) return false;
    isRunning.current = true;
    setIsChecking(true);
    const isCurrent = await look().catch((failure) => {
      toastFailure(failure);
      return false;
    });
    isRunning.current = false;
    setIsChecking(false);
    return isCurrent;
  }

  return { check, isChecking };
}
