/*
 * Draws two buttons side by side whose loading state, disabled state and press handler come from
 * `useLetterPdf`. While one of them converts the letter, the other is disabled too.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { useLetterPdf } from './useLetterPdf';

/** Buttons to save the letter or to preview it. */
export function LetterDocument() {
  const { t } = useTranslation();
  // Call the hook once for both buttons: a second call would have its own `isRunning` ref, and two
  // conversions could then overlap.
  const { fileName, saveButton, previewButton } = useLetterPdf();
  return (
    <View style={styles.row}>
      <Button
        {...saveButton}
        variant="secondary"
        iconLeading={IconEnum.ArrowDownToBracket}
        accessibilityLabel={`${t('download')} ${fileName}`}
      />
      <Button
        {...previewButton}
        variant="secondary"
        iconLeading={IconEnum.Eye}
        accessibilityLabel={`${t('view')} ${fileName}`}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } });
