/*
 * Draws the bar with the submit button at the foot of a request form and decides when it can be
 * pressed. It watches the shared form values for a reason and an attachment, and weighs them
 * against what the caller requires. It sends nothing itself: a press only calls `onSubmit`.
 */
import { type Control, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { useTranslation } from '@/i18n/useTranslation';
import { SafeAreaKeyboardFooter } from '../KeyboardFooter/SafeAreaKeyboardFooter';
import type { SharedValues } from './RequestFormSettings';

export type SubmitBarProps = {
  control: Control<SharedValues>;
  /** Nothing is sent before there is one. */
  isReasonRequired?: boolean;
  isAttachmentRequired?: boolean;
  isSubmitDisabled?: boolean;
  submitText?: string;
  isBusy: boolean;
  onSubmit: () => void;
};

export function SubmitBar({
  control,
  isReasonRequired = false,
  isAttachmentRequired = false,
  isSubmitDisabled = false,
  submitText,
  isBusy,
  onSubmit,
}: SubmitBarProps) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  // Watched values are worked out anew when they change, not when properties do.
  const { hasReason, hasAttachment } = useWatch({
    control,
    // Only the empty string counts as no reason. An attachment counts whether it was picked just
    // now or kept from the request being edited; `kept` may be null, which counts as none.
    compute: ({ reason, kept, picked }: SharedValues) => ({
      hasReason: reason !== '',
      hasAttachment: picked.length > 0 || !!kept?.length,
    }),
  });
  // The requirements are joined here, outside `compute`, so that a changed property takes effect
  // at once. A requirement that is off can't block: with only the reason required, a form without
  // attachments passes.
  const isIncomplete = (isReasonRequired && !hasReason) || (isAttachmentRequired && !hasAttachment);
  return (
    <SafeAreaKeyboardFooter
      containerStyle={[styles.bar, { backgroundColor: theme.WHITE, borderColor: theme.BORDER }]}
    >
      <Button
        text={submitText ?? t('submit')}
        disabled={isSubmitDisabled || isIncomplete || isBusy}
        onPress={onSubmit}
      />
    </SafeAreaKeyboardFooter>
  );
}

const styles = StyleSheet.create({ bar: { paddingTop: 12, borderTopWidth: 1 } });
