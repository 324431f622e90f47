/*
 * Provides the layout that a shared edit form plugs in: a scrolling form with its submit button at
 * the end of the content, and a section that groups fields under a title. The form keeps no state
 * of its own. The caller supplies the fields, the busy flag and the submit handler.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { FormScroll } from '@/components/fields/FormScroll/FormScroll';
import type { EditFormProps } from '@/components/frames/EditForm/EditForm';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { FIELD_GAP } from '@/design-system/Field/errorLine';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { SectionTitle } from '../widgets/SectionTitle/SectionTitle';
import { KeyboardSpacer } from './KeyboardSpacer';

/** A form with its button below the last field. */
export function FirstGenerationEditForm({
  submitText,
  isSubmitDisabled,
  isBusy,
  onSubmit,
  children,
}: EditFormProps) {
  const { theme } = useAppContext();
  const { paddingBottom } = useSafeAreaStyles();
  // The spacer comes last inside the scroll area, below the button, so the space it takes is added
  // after all content. The loading modal sits outside the scroll area, and the button is disabled
  // as well while the form is busy.
  return (
    <View style={[styles.form, { backgroundColor: theme.WHITE }]}>
      <FormScroll contentContainerStyle={[styles.content, paddingBottom]}>
        {children}
        <CustomButton text={submitText} disabled={isSubmitDisabled || isBusy} onPress={onSubmit} />
        <KeyboardSpacer />
      </FormScroll>
      <LoadingModal loading={isBusy} />
    </View>
  );
}

/** A group of related fields with a title. */
export function FirstGenerationFormSection({
  title,
  children,
}: {
  title?: string;
  children: ReactNode;
}) {
  // The ternary matters for an empty title: with && the empty string itself would become a child
  // of the View, where React Native does not accept text.
  return (
    <View style={styles.section}>
      {title ? <SectionTitle text={title} /> : null}
      {children}
    </View>
  );
}

/**
 * Content and section use the same gap, so fields are equally far apart within a section and
 * between sections.
 */
const styles = StyleSheet.create({
  form: { flex: 1 },
  content: { gap: FIELD_GAP, paddingHorizontal: layoutPadding, paddingTop: 8 },
  section: { gap: FIELD_GAP },
});
