/*
 * Builds a question from the form's values, waits until it has stopped changing, and then asks the
 * service for the reward.
 */
import { useAnswer } from '@/core/store/useAnswer';
import { getOvertimeRequestCompensation } from '@/data/requests/overtime/overtimeRequestActions';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { OvertimeValues } from './OvertimeValues';
import { getLogs } from './overtimeForm';
import { toRate } from './readRate';
import { useSettled } from './useSettled';

type Form = { employeeId: number; request?: RequestDetails };

/** Debounce: rates are typed digit by digit. */
const PATIENCE = 1000;

/** Rate and total that the service calculates for this overtime. */
export function useOvertimeReward(
  { employeeId, request }: Form,
  { days, compensation, rate }: OvertimeValues,
  isAsked = true,
) {
  // An empty rate may be asked about and is sent as undefined. A rate that `toRate` rejects holds
  // the question back: "2." is asked as "2", but "." isn't asked at all.
  const question =
    isAsked && days.length > 0 && compensation && (!rate || toRate(rate))
      ? {
          attribute: { employee_id: employeeId },
          body: {
            request_id: request?.id,
            overtime_request: {
              compensation,
              overtime_type: days.length > 1 ? 'multiple_days' : 'single_day',
              hour_rate: toRate(rate),
              overtime_logs_attributes: getLogs(days),
            },
          },
        }
      : undefined;
  // The object is new on every render, but `useSettled` compares its JSON text, so only changed
  // contents restart the wait.
  const settled = useSettled(question, PATIENCE);
  const answer = useAnswer(getOvertimeRequestCompensation, settled);
  // `isAwaited` covers the debounce as well as the request, so a reward isn't taken as final just
  // after a keystroke.
  return {
    reward: answer.data?.data?.overtime_request,
    isAwaited: !!question && (!settled || answer.isLoading),
  };
}
