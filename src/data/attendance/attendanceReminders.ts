/*
 * Asks whether an employee has seen a reminder and records that it was viewed. A reminder is
 * identified by its type together with the place where it appears, and both form the cache key, so
 * banner and modal are cached apart. Marking one as viewed names the key of all reminders as
 * changed.
 */
import { queryOptions } from '@tanstack/react-query';
import { apiGet, apiPut } from '@/core/http/handleApi';
import { FIVE_MINUTES } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { useWrite } from '@/core/query/useWrite';

export const AttendanceReminderType = {
  PunchRestrictionPolicy: 'punch_restriction_policy',
} as const;
export const AttendanceReminderIdentifier = { Banner: 'banner', Modal: 'modal' } as const;

/**
 * Turns a constant table into the union of its values, so a new entry in either table widens
 * `Reminder` and the keys of the statistics by itself.
 */
type ValueOf<Table> = Table[keyof Table];
type Reminder = {
  type: ValueOf<typeof AttendanceReminderType>;
  identifier: ValueOf<typeof AttendanceReminderIdentifier>;
};

/** `false`: the employee hasn't seen the reminder yet. */
export type AttendanceReminderStats = Partial<
  Record<`${Reminder['type']}_${Reminder['identifier']}_viewed`, boolean>
>;

export const getReminderStatsOptions = ({ type, identifier }: Reminder) =>
  queryOptions({
    queryKey: QueryKeys.attendance.reminderStats(type, identifier),
    queryFn: async ({ meta }) => {
      const { data } = await apiGet<{ data?: AttendanceReminderStats }>(
        '/attendance/reminders/stats',
        { type, identifier },
        undefined,
        meta,
      );
      // An empty object means that nothing is known. Callers must tell a missing key from `false`,
      // which stands for a reminder not yet seen.
      return data ?? {};
    },
    staleTime: FIVE_MINUTES,
  });

export const useAttendanceReminderStats = (
  type: Reminder['type'],
  identifier: Reminder['identifier'],
  enabled = true,
) => useQuery({ ...getReminderStatsOptions({ type, identifier }), enabled });

export const useMarkAttendanceReminderViewed = () =>
  useWrite({
    name: ['reminder-viewed'],
    send: ({ type, identifier }: Reminder) =>
      apiPut('/attendance/reminders/mark_as_viewed', { type, identifier }),
    changes: [QueryKeys.attendance.reminders()],
    isQuiet: true,
  });
