import { DateView } from '@/components/fields/DateView/DateView';
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import { drawings } from '@/design-system/images/drawings';
import { useTranslation } from '@/i18n/useTranslation';
import { showDay, toDate, toDay } from '../../form/formDays';
import { type CorrectionFieldsProps, UNPROPOSED } from './CorrectionValues';
import { findShift } from './correctionRules';

type Props = CorrectionFieldsProps & { day: AttendanceDayRecord | undefined };

/** Whose punches are wrong: those of one shift of one day. */
export function CorrectionDay({ correction, set, day }: Props) {
  const { t } = useTranslation();
  const shifts = (day?.employee_shifts ?? []).map(({ id, shift_start_time, shift_end_time }) => ({
    id,
    label: `${shift_start_time}-${shift_end_time}`,
  }));
  return (
    <>
      <DateView
        label="date"
        placeHolder={t('date')}
        selectedDate={showDay(correction.date)}
        pickerDate={toDate(correction.date)}
        maximumDate={new Date()}
        // The calendar's shift is one of the day that it was chosen on.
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
          value={shifts.find(({ id }) => id === findShift(correction, day)?.id)}
          disabled={shifts.length <= 1}
          hideDropDownIcon={shifts.length <= 1}
          onChange={({ id }) => set({ ...UNPROPOSED, shiftId: id })}
        />
      ) : null}
    </>
  );
}
