/*
 * Renders the footer with the buttons that submit a request form or step back in it. It watches
 * the reason and the attachments through `control`, derives from them whether required input is
 * missing, and combines that with the flags from the props and the state of file reading to
 * disable "Submit". Presses are only handed on to `onSubmit` and `onBack`.
 */
import type { ReactNode } from 'react';
import { type Control, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useIsReadingFile } from '@/components/fields/Attachments/filesBeingRead';
import { SafeAreaKeyboardFooter } from '@/components/frames/KeyboardFooter/SafeAreaKeyboardFooter';
import { Button } from '@/design-system/Button/Button';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { useTranslation } from '@/i18n/useTranslation';
import type { SharedValues } from './RequestFormSettings';

export type SubmitBarProps = {
  control: Control<SharedValues>;
  /** "Submit" is disabled until there is a reason. */
  isReasonRequired?: boolean;
  isAttachmentRequired?: boolean;
  isSubmitDisabled?: boolean;
  /**
   * Shown as it is, so it has to be translated already; without it, the button has the translation
   * of `submit`.
   */
  submitText?: string;
  /** Returns to the previous step; null in the first one. */
  onBack?: (() => void) | null;
  /** Always visible above the buttons, even when the form is scrolled. */
  notice?: ReactNode;
  /**
   * Disables both buttons, so that neither a second press nor a step back gets through meanwhile.
   */
  isBusy: boolean;
  onSubmit: () => void;
};

export function SubmitBar({
  control,
  isReasonRequired = false,
  isAttachmentRequired = false,
  isSubmitDisabled = false,
  submitText,
  onBack,
  notice,
  isBusy,
  onSubmit,
}: SubmitBarProps) {
  const { t } = useTranslation();
  const isReadingFile = useIsReadingFile();
  const { theme } = useAppContext();
  // `compute` runs when form values change, not when props do: keep props out of it.
  const { hasReason, hasAttachment } = useWatch({
    control,
    compute: ({ reason, kept, picked }: SharedValues) => ({
      hasReason: reason.trim() !== '',
      hasAttachment: picked.length > 0 || !!kept?.length,
    }),
  });
  // Combined outside `compute`, so a changed prop counts at the next render. A reason of blanks is
  // missing: "  " is trimmed to '' and keeps a form with `isReasonRequired` disabled.
  const isIncomplete = (isReasonRequired && !hasReason) || (isAttachmentRequired && !hasAttachment);
  // An undefined `onBack` leaves the back button out, while null shows it disabled.
  return (
    <SafeAreaKeyboardFooter
      containerStyle={[styles.bar, { backgroundColor: theme.WHITE, borderColor: theme.BORDER }]}
    >
      {notice}
      <View style={styles.buttons}>
        {onBack === undefined ? null : (
          <Button
            variant="secondary"
            text={t('back')}
            disabled={!onBack || isBusy}
            onPress={() => onBack?.()}
            style={styles.button}
          />
        )}
        <Button
          text={submitText ?? t('submit')}
          disabled={isSubmitDisabled || isIncomplete || isReadingFile || isBusy}
          onPress={onSubmit}
          style={styles.button}
        />
      </View>
    </SafeAreaKeyboardFooter>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: 12, borderTopWidth: 1, gap: 12 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
