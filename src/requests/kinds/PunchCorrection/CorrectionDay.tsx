/*
 * Lets the user pick the date and then one of the shifts in that day's record. Both choices go out
 * through `set`, and both clear the proposed times, since these belong to the earlier day or
 * shift. The record comes from the parent, which looks it up for the date chosen here.
 */
import { DateView } from '@/components/fields/DateView/DateView';
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { useTodayDate } from '@/core/clock/todayDateClock';
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import { drawings } from '@/design-system/images/drawings';
import { useTranslation } from '@/i18n/useTranslation';
import { findShift, getShiftOptions } from '../../form/findShift';
import { showDay, toDate, toDay } from '../../form/formDays';
import { type CorrectionFieldsProps, UNPROPOSED } from './CorrectionValues';

type Props = CorrectionFieldsProps & { day: AttendanceDayRecord | undefined };

/** Selects the day and the shift whose punches are corrected. */
export function CorrectionDay({ correction, set, day }: Props) {
  const { t } = useTranslation();
  // Used as the latest date of the picker, so a future day can't be chosen.
  const today = useTodayDate().toDate();
  const shift = findShift(correction, day);
  // Without options the drop-down is left out. With a single one it still shows the shift, but is
  // disabled and has no arrow.
  const shifts = getShiftOptions(day);
  return (
    <>
      <DateView
        label="date"
        placeHolder={t('date')}
        selectedDate={showDay(correction.date)}
        pickerDate={toDate(correction.date)}
        maximumDate={today}
        // `shiftIndex` comes from the calendar and is valid only for the day pressed there.
        onConfirmDate={(date) =>
          set({ ...UNPROPOSED, date: toDay(date), shiftId: null, shiftIndex: 0 })
        }
      />
      {shifts.length > 0 ? (
        <DropDownModal
          label={t('shift')}
          placeholder={t('selectShift')}
          iconLeft={drawings.clock}
          items={shifts}
          itemValue="id"
          value={shifts.find(({ id }) => id === shift?.id)}
          disabled={shifts.length <= 1}
          hideDropDownIcon={shifts.length <= 1}
          onChange={({ id }) => set({ ...UNPROPOSED, shiftId: id })}
        />
      ) : null}
    </>
  );
}
