import { useRef, useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { isUnsure } from '@/core/http/ApiFailure';
import { useCreateExpenseReport } from '@/data/spend/reportWrites';
import type { ExpenseScope } from '@/data/spend/spendStatuses';
import { useSpendEvent } from '@/data/spend/useSpendEvent';
import { sayDone } from './sayDone';

type List = { refetch: () => Promise<{ error: unknown }> };

/**
 * Creates a report from a list in which the searched one is missing. The list offers that until it
 * has been loaded again, so `isCreating` lasts until then.
 */
export function useNewReport(
  scope: ExpenseScope,
  { page, list }: { page: Parameters<typeof useSpendEvent>[0]; list: List },
) {
  const sendEvent = useSpendEvent(page);
  const [isReading, setIsReading] = useState(false);
  // The title of a report that may exist although the list couldn't be loaded since.
  const unread = useRef<string>(undefined);
  const { mutate, isBusy } = useCreateExpenseReport(scope, {
    onSuccess: (answer) => {
      sendEvent('expense_report_form_submit_app');
      sayDone(answer);
    },
    onError: toastFailure,
  });
  async function isSent(title: string) {
    if (title === unread.current) return true;
    const outcome = await mutate({ title });
    return outcome.status === 'refused' ? isUnsure(outcome.failure) : outcome.status === 'taken';
  }
  async function create(title: string) {
    setIsReading(true);
    if (await isSent(title)) {
      const { error } = await list.refetch();
      unread.current = error ? title : undefined;
    }
    setIsReading(false);
  }
  return { create, isCreating: isBusy || isReading };
}
