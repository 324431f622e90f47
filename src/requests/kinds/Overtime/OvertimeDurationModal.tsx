/*
 * Wraps the fields of a single day in a sheet and hands the finished entry to the caller.
 * `DayFields` changes the draft, `useDraftDay` derives an entry from it, and the button passes
 * that entry on once it is complete. The draft is owned by the caller, who can therefore prefill
 * it or keep it after closing.
 */
import { StyleSheet, View } from 'react-native';
import { useHint } from '@/components/messages/useHint';
import { PickerSheet } from '@/components/sheets/PickerSheet/PickerSheet';
import { Button } from '@/design-system/Button/Button';
import { FIELD_GAP } from '@/design-system/Field/errorLine';
import { useTranslation } from '@/i18n/useTranslation';
import { DayFields } from './DayFields';
import type { OvertimeDayEntry } from './OvertimeValues';
import type { DayDraft } from './overtimeDays';
import { useDraftDay } from './useDraftDay';

type Props = {
  employeeId: number;
  draft: DayDraft;
  setDraft: (draft: DayDraft) => void;
  /**
   * Has to close the sheet itself, because adding does not call `onClose`.
   */
  onAdd: (entry: OvertimeDayEntry) => void;
};

/** Adds a day of overtime, or edits a listed one. */
export function OvertimeDurationModal({
  isVisible,
  onClose,
  ...day
}: Props & { isVisible: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <PickerSheet isVisible={isVisible} title={t('overtimeDuration')} onClose={onClose}>
      <DayEntry {...day} />
    </PickerSheet>
  );
}

/**
 * As a component of its own, it runs its hooks only where the sheet renders its children.
 */
function DayEntry({ employeeId, draft, setDraft, onAdd }: Props) {
  const { t } = useTranslation();
  const sayHint = useHint(draft);
  const draftDay = useDraftDay(employeeId, draft, false);
  const { day, entry } = draftDay;
  // An incomplete draft leaves the button enabled and answers the press with a hint. Only a day
  // that is loading or has failed disables it.
  const add = () => {
    if (draftDay.isComplete) onAdd(entry);
    else sayHint(t('please_select_duration'));
  };
  return (
    <View style={styles.fields}>
      <DayFields
        draft={draft}
        setDraft={setDraft}
        draftDay={draftDay}
        missingText={t('no_shift_data_available_for_this_date')}
      />
      <Button text={t('add')} disabled={day.isLoading || !!day.error} onPress={add} />
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: FIELD_GAP, padding: 16, paddingBottom: 0 } });
