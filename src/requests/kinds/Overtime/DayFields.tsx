import { useState } from 'react';
import { DateView } from '@/components/fields/DateView/DateView';
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { TimeView } from '@/components/fields/TimeView/TimeView';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { WarningBanner } from '@/components/messages/WarningBanner/WarningBanner';
import { drawings } from '@/design-system/images/drawings';
import { useTranslation } from '@/i18n/useTranslation';
import { formatInEnglish } from '@/utils/dateFormats';
import { getShiftOptions } from '../../form/findShift';
import { showDay, toDate, toDay } from '../../form/formDays';
import type { DayDraft } from './overtimeDays';
import type { DraftDay } from './useDraftDay';

type Props = {
  draft: DayDraft;
  setDraft: (draft: DayDraft) => void;
  draftDay: DraftDay;
  maximumDate?: Date;
  /** Says that the service has no record of the day. */
  missingText: string;
};

/** A day, one of its shifts, and how long somebody has worked on. */
export function DayFields({ draft, setDraft, draftDay, maximumDate, missingText }: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const { day, entry } = draftDay;
  const shifts = getShiftOptions(day.record);
  return (
    <>
      <DateView
        label="date"
        placeHolder={t('kindly_select_a_date')}
        selectedDate={showDay(draft.date)}
        pickerDate={toDate(draft.date)}
        maximumDate={maximumDate}
        onConfirmDate={(date) =>
          setDraft({ ...draft, date: toDay(date), shiftId: null, duration: null })
        }
      />
      {day.error ? <LoadFailure isSmall error={day.error} onRetry={day.retry} /> : null}
      {draft.date && !day.isLoading && !day.error ? (
        <>
          {day.record ? null : <WarningBanner text={missingText} />}
          <DropDownModal
            label={t('shift')}
            placeholder={t('shift')}
            iconLeft={drawings.clock}
            items={shifts}
            itemValue="id"
            value={
              shifts.find(({ id }) => id === entry.employee_shift_id) ?? {
                id: 0,
                label: entry.shift_title,
              }
            }
            disabled={shifts.length === 0}
            hideDropDownIcon={shifts.length <= 1}
            onChange={({ id }) => setDraft({ ...draft, shiftId: id, duration: null })}
          />
        </>
      ) : null}
      <TimeView
        label="overtime"
        placeHolder={t('overtime')}
        selectedTime={entry.duration}
        showTimeModal={isOpen}
        setShowTimeModal={setIsOpen}
        onConfirmTime={(time) => setDraft({ ...draft, duration: formatInEnglish(time, 'HH:mm') })}
      />
    </>
  );
}
