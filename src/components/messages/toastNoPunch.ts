import { hashKey } from '@tanstack/react-query';
import { queryClient } from '@/core/query/queryClient';
import { toWriteFilters } from '@/core/query/runWrite';
import { getPunchRestrictionQueryOptions } from '@/data/punch/punchRestrictionApi';
import { REST_TIME } from '@/data/punch/useAwaitedPunch';
import { PUNCH_WRITE } from '@/data/punch/useGeofencePunchMutation';
import { Toast } from '@/design-system/Toast/Toast';
import { t } from '@/i18n/i18n';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { wait } from '@/utils/wait';

/** Says that a press has sent no punch. Closes with the next punch, whose success it would deny. */
export const toastNoPunch = (description?: string) =>
  Toast.info({
    about: hashKey(toWriteFilters(PUNCH_WRITE.name).mutationKey),
    title: t('label.punch_not_recorded'),
    description,
  });

/**
 * For a punch that wasn't sent because of another one. Whoever isn't told of a punch in would press
 * again, and punch out. Resolves when the next press may count: a hasty second one doesn't.
 */
export async function restAfterEarlierPunch(): Promise<void> {
  const { queryKey } = getPunchRestrictionQueryOptions();
  const day = queryClient.getQueryData(queryKey)?.shift_records[0];
  // A day off has no shifts.
  const last = [day, ...(day?.employee_shifts ?? [])].findLast((one) => one?.in_time);
  const time = last?.out_time ? undefined : last?.in_time;
  toastNoPunch(time ? `${t('you_clocked_in_at')} ${keepLeftToRight(time)}` : undefined);
  await wait(REST_TIME);
}
