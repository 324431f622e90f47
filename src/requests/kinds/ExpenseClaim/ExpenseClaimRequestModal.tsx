/*
 * Shows the fields of one expense in a sheet, with a submit button and, if the caller can delete,
 * a delete button. The expense itself stays with the caller: edits go out through `change`, and
 * closing or submitting only calls the given functions.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIsReadingFile } from '@/components/fields/Attachments/filesBeingRead';
import { BUTTON_GAP } from '@/components/frames/KeyboardFooter/FooterButtons';
import { PickerSheet } from '@/components/sheets/PickerSheet/PickerSheet';
import { Button } from '@/design-system/Button/Button';
import { FIELD_GAP } from '@/design-system/Field/errorLine';
import { deviceDimensions } from '@/design-system/layout/deviceDimensions';
import { useTranslation } from '@/i18n/useTranslation';
import { isComplete } from './claimItems';
import { ItemFields, type ItemFieldsProps } from './ItemFields';

type Props = ItemFieldsProps & {
  isVisible: boolean;
  submitText: string;
  onSubmit: () => void;
  /** Absent for an expense that isn't listed yet. */
  onDelete?: () => void;
  onClose: () => void;
};

/** Adds an expense, or edits a listed one. */
export function ExpenseClaimRequestModal({
  isVisible,
  submitText,
  onSubmit,
  onDelete,
  onClose,
  ...fields
}: Props) {
  const { t } = useTranslation();
  // A picked file reaches the item only once it has been read. Submitting before that would leave
  // the receipt out, so the button waits for it.
  const isReadingFile = useIsReadingFile();
  // The buttons are outside the scroll view, so they stay in view however long the fields get.
  // "handled" lets a button among the fields react to the first tap while the keyboard is open.
  return (
    <PickerSheet
      isVisible={isVisible}
      title={t('itemDetails')}
      onClose={onClose}
      style={styles.sheet}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        <ItemFields {...fields} />
      </ScrollView>
      <View style={styles.buttons}>
        <Button
          text={submitText}
          disabled={isReadingFile || !isComplete(fields.item, fields.currency)}
          onPress={onSubmit}
        />
        {onDelete ? <Button variant="secondary" text={t('delete')} onPress={onDelete} /> : null}
      </View>
    </PickerSheet>
  );
}

/**
 * The height limit is worked out once, when the module loads: on a screen 800 high the sheet grows
 * to at most 760.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: deviceDimensions.DEVICE_HEIGHT * 0.95 },
  fields: { gap: FIELD_GAP, padding: 16 },
  buttons: { gap: BUTTON_GAP, paddingHorizontal: 16, paddingTop: 8 },
});
