/*
 * Lets the user pick a day, a shift on it and the length of the overtime. `draft` holds what was
 * picked, and `draftDay` supplies the loaded record and the entry whose shift and duration are
 * displayed. Choices depend on each other from left to right: a new date clears shift and
 * duration, and a new shift clears the duration.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateView } from '@/components/fields/DateView/DateView';
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { FieldMessage } from '@/components/fields/FieldMessage/FieldMessage';
import { TimeView } from '@/components/fields/TimeView/TimeView';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { useTranslation } from '@/i18n/useTranslation';
import { DATE_FORMAT, formatInEnglish } from '@/utils/dateFormats';
import { getShiftOptions } from '../../form/findShift';
import { toDate, toDay } from '../../form/formDays';
import type { DayDraft } from './overtimeDays';
import type { DraftDay } from './useDraftDay';

type Props = {
  draft: DayDraft;
  setDraft: (draft: DayDraft) => void;
  /**
   * Loading and failure are read from its `day`; a failure adds a message with a retry below the
   * fields.
   */
  draftDay: DraftDay;
  maximumDate?: Date;
  /** Says that the service has no record of the day. */
  missingText: string;
};

/** Fields for a day, one of its shifts and the duration of the overtime. */
export function DayFields({ draft, setDraft, draftDay, maximumDate, missingText }: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  // The duration is shown from `entry`, not from `draft`, where it is null after a change of date
  // or shift.
  const { day, entry } = draftDay;
  // An empty list disables the dropdown, and a single shift hides its arrow, as there is nothing
  // to choose between.
  const shifts = getShiftOptions(day.record);
  // Only when a date is set and loading has ended without an error does a missing record mean that
  // the service has none. Without this check the message would also appear during loading. The
  // shift waits for it too; if no option matches the entry, a stand-alone item with id 0 shows the
  // entry's title.
  const isKnown = !!draft.date && !day.isLoading && !day.error;
  return (
    <>
      {/* Side by side: a separate row for the shift would push the duration down on appearing. */}
      <View>
        <View style={styles.row}>
          <DateView
            label="date"
            placeHolder={t('placeholder.select_date')}
            selectedDate={draft.date && formatInEnglish(draft.date, DATE_FORMAT)}
            pickerDate={toDate(draft.date)}
            maximumDate={maximumDate}
            IconLeft=""
            containerStyle={styles.date}
            onConfirmDate={(date) =>
              setDraft({ ...draft, date: toDay(date), shiftId: null, duration: null })
            }
          />
          <View style={styles.shift}>
            <DropDownModal
              label={t('shift')}
              placeholder={t('shift')}
              items={shifts}
              itemValue="id"
              value={
                isKnown
                  ? (shifts.find(({ id }) => id === entry.employee_shift_id) ?? {
                      id: 0,
                      label: entry.shift_title,
                    })
                  : null
              }
              disabled={shifts.length === 0}
              hideDropDownIcon={shifts.length <= 1}
              onChange={({ id }) => setDraft({ ...draft, shiftId: id, duration: null })}
            />
          </View>
        </View>
        <FieldMessage error={isKnown && !day.record ? missingText : undefined} />
      </View>
      <TimeView
        label="overtime"
        placeHolder={t('overtime')}
        selectedTime={entry.duration}
        showTimeModal={isOpen}
        setShowTimeModal={setIsOpen}
        onConfirmTime={(time) => setDraft({ ...draft, duration: formatInEnglish(time, 'HH:mm') })}
      />
      {day.error ? <LoadFailure isSmall error={day.error} onRetry={day.retry} /> : null}
    </>
  );
}

/**
 * The shift gets more room than the date. In a row 300 wide, 288 remain after the gap: 120 for the
 * date and 168 for the shift.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  date: { flex: 5 },
  shift: { flex: 7 },
});
