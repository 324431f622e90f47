/*
 * Asks for the date and the half of a half-day leave, and shows what the record of that day means
 * for it. The date goes into `leave.from`, and the parent passes the record back as `day`. The
 * record decides whether a half can be chosen and which halves are listed. Below the fields, a
 * placeholder, a failure with a retry or a card with the message shows the state of the record.
 */
import { DateView } from '@/components/fields/DateView/DateView';
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { drawings } from '@/design-system/images/drawings';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { useTranslation } from '@/i18n/useTranslation';
import { showDay, toDate, toDay } from '../../form/formDays';
import type { DayAnswer } from '../../form/useDayRecord';
import { filterMessageDetails, getHalves } from './filterMessageDetails';
import { IconTitleCardView } from './IconTitleCardView';
import type { LeaveFieldsProps } from './LeaveFieldsProps';

type Props = LeaveFieldsProps & { day: DayAnswer };

/** Day and half of a half-day leave. */
export function HalfDay({ leave, set, day }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const { isPossible, message, detailsMsg } = filterMessageDetails(t, day.record);
  // The list can differ from day to day, which is why a new date sets `half` back to null: a half
  // chosen for the old day may not exist on the new one.
  const halves = getHalves(t, day.record);
  // Without a record of the day, the message doesn't look like an error.
  const isNeutral = isPossible || !day.record;
  // The chosen half is looked up only with a date, so the list shows no choice before that. The
  // card turns red when there is a record and it rules the half day out; with no record it stays
  // grey, even though the list is disabled.
  return (
    <>
      <DateView
        label="on_what_day"
        placeHolder={t('kindly_select_a_date')}
        selectedDate={showDay(leave.from)}
        pickerDate={toDate(leave.from)}
        onConfirmDate={(date) => set({ from: toDay(date), to: '', half: null })}
      />
      <DropDownModal
        label={t('on_what_time')}
        placeholder={t('kindly_select_a_time')}
        iconLeft={drawings.clock}
        items={halves}
        itemLabel="name"
        itemValue="id"
        value={halves.find(({ value }) => leave.from && value === leave.half)}
        disabled={!isPossible}
        onChange={({ value }) => set({ half: value })}
      />
      {leave.from && day.isLoading ? <Skeleton borderRadius="l" style={{ height: 88 }} /> : null}
      {day.error ? <LoadFailure isSmall error={day.error} onRetry={day.retry} /> : null}
      {leave.from && !day.isLoading && !day.error ? (
        <IconTitleCardView
          message={message}
          detailsMsg={detailsMsg}
          icon={isNeutral ? drawings.clock : drawings.warningCircle}
          iconColor={isNeutral ? theme.GRAY700 : theme.Error700}
          containerStyle={
            isNeutral
              ? { backgroundColor: theme.WHITE, borderColor: theme.GRAY300 }
              : { backgroundColor: theme.Error25, borderColor: theme.Error300 }
          }
          IconContainerStyle={{ backgroundColor: isNeutral ? theme.GRAY100 : theme.Error100 }}
        />
      ) : null}
    </>
  );
}
