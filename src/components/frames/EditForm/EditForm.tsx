/*
 * Stacks the scrolling fields, a footer with the submit button and a loading modal in a view that
 * fills its parent. It holds no form state: the caller passes the fields, decides when submitting
 * is allowed and does the work in `onSubmit`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { FormScroll } from '../../fields/FormScroll/FormScroll';
import { LoadingModal } from '../../messages/LoadingModal/LoadingModal';
import { SafeAreaKeyboardFooter } from '../KeyboardFooter/SafeAreaKeyboardFooter';

export type EditFormProps = {
  submitText: string;
  /**
   * The caller's own condition. It needn't include `isBusy`, which disables the button as well.
   */
  isSubmitDisabled: boolean;
  /**
   * Should be true for as long as the submit runs: it shows the modal and keeps a second press
   * from submitting again.
   */
  isBusy: boolean;
  onSubmit: () => void;
  /** A `FormSection` for each group of fields. */
  children: ReactNode;
};

/**
 * A form that changes an existing record: scrolling fields, with a fixed submit button below them.
 */
export function EditForm({
  submitText,
  isSubmitDisabled,
  isBusy,
  onSubmit,
  children,
}: EditFormProps) {
  const { theme } = useAppContext();
  return (
    <View style={[styles.form, { backgroundColor: theme.BACKGROUND }]}>
      <FormScroll contentContainerStyle={styles.sections}>{children}</FormScroll>
      <SafeAreaKeyboardFooter
        containerStyle={[styles.bar, { backgroundColor: theme.WHITE, borderColor: theme.BORDER }]}
      >
        <Button text={submitText} disabled={isSubmitDisabled || isBusy} onPress={onSubmit} />
      </SafeAreaKeyboardFooter>
      <LoadingModal loading={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  sections: { gap: 8, paddingBottom: 24 },
  bar: { paddingTop: 12, borderTopWidth: 1 },
});
