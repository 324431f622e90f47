/*
 * Looks up the attendance record of the day being entered and builds the draft's overtime entry
 * from both.
 */
import { useAnswer } from '@/core/store/useAnswer';
import { getRecordsDetail } from '@/data/requests/overtime/overtimeRequestActions';
import { useTranslation } from '@/i18n/useTranslation';
import { askForDay, readDay } from '../../form/useDayRecord';
import { type DayDraft, getDraftEntry } from './overtimeDays';

/** The overtime that is being entered, completed from the attendance record of its day. */
export function useDraftDay(employeeId: number, draft: DayDraft, withPunches: boolean) {
  const { t } = useTranslation();
  const params = askForDay(employeeId, draft.date, withPunches);
  // If `askForDay` returns nothing, that is passed on in place of a question.
  const day = readDay(useAnswer(getRecordsDetail, params && { params }));
  // The entry depends on the record, so `isComplete` also waits for loading to end without an
  // error. A duration of 0 counts as incomplete.
  const entry = getDraftEntry(t, draft, day.record);
  return {
    day,
    entry,
    isComplete: !!draft.date && !!entry.duration && !day.isLoading && !day.error,
  };
}

export type DraftDay = ReturnType<typeof useDraftDay>;
