import { useIsMutating } from '@tanstack/react-query';
import { toWriteFilters } from '@/core/query/runWrite';
import { useWrite } from '@/core/query/useWrite';
import { useApproveReport } from '@/data/spend/reportWrites';

const nameAttempt = (reportId: number) => ['decide-as-read', reportId] as const;

type Steps<Body> = {
  /** Whether the report is still as the person has read it. */
  check: () => Promise<boolean>;
  decide: (body: Body) => Promise<unknown>;
};

/**
 * Sends a decision after checking the report. Both are one write, because the sheet may be closed
 * during the check: nothing else can be decided then until the outcome is there.
 */
export const useDecisionAsRead = <Body = void>(reportId: number, { check, decide }: Steps<Body>) =>
  useWrite<Body>({
    name: nameAttempt(reportId),
    send: async (body) => {
      if (await check()) await decide(body);
    },
    changes: [],
  }).mutate;

/** Whether a decision on the report is on its way, from the press until the new record is shown. */
export function useIsDeciding(reportId: number): boolean {
  const isChecked = useIsMutating(toWriteFilters(nameAttempt(reportId))) > 0;
  return useApproveReport(reportId).isBusy || isChecked;
}
