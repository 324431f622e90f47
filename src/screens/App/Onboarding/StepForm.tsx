import { useEffect, useEffectEvent } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useIsReadingFile } from '@/components/fields/Attachments/filesBeingRead';
import { FormScroll } from '@/components/fields/FormScroll/FormScroll';
import { RecordContent } from '@/components/frames/EmployeeRecordScreen/RecordContent';
import { FooterBar } from '@/components/frames/KeyboardFooter/FooterBar';
import { useOpenForm } from '@/core/navigation/openForms';
import { keepDraft } from '@/core/session/drafts';
import type { StepAnswers } from '@/data/onboarding/createValidationParams';
import { Button } from '@/design-system/Button/Button';
import { FIELD_GAP } from '@/design-system/Field/errorLine';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { findFault, tidyAnswers } from './findFault';
import { StepHeader } from './StepHeader';
import { StepInput } from './StepInput';
import { nameAnswer, recallAnswers } from './stepAnswers';
import type { FormStep } from './useOnboardingForm';

type Props = {
  steps: readonly FormStep[];
  index: number;
  isSending: boolean;
  onBack: () => void;
  onNext: () => void;
};

export function StepForm({ steps, index, isSending, onBack, onNext }: Props) {
  const { t } = useTranslation();
  const isReadingFile = useIsReadingFile();
  const step = steps[index] as FormStep;
  const { key, fields, missing, canBeSkipped } = step;
  const form = useForm<StepAnswers>({
    defaultValues: recallAnswers(step),
    mode: 'onTouched',
    resolver: (typed) => {
      const answers = tidyAnswers(fields, typed);
      const errors = fields.flatMap((field) => {
        const fault = findFault(field, answers);
        return fault ? [[field.name, { type: 'validate', message: t(fault) }]] : [];
      });
      return errors.length > 0
        ? { values: {}, errors: Object.fromEntries(errors) }
        : { values: answers, errors: {} };
    },
  });
  useOpenForm();
  const { subscribe, trigger, getFieldState } = form;

  /** An answer may put right, or wrong, what was said elsewhere: a number goes by its calling code. */
  const checkAgain = useEffectEvent(() => {
    const checked = fields.filter(({ name, wantedWith }) => {
      const { isTouched, invalid } = getFieldState(name);
      return isTouched || invalid || wantedWith;
    });
    void trigger(checked.map(({ name }) => name));
  });

  useEffect(() => {
    checkAgain();
    return subscribe({
      formState: { values: true },
      callback: ({ name, type, values }) => {
        // At once: a new hire may look for a paper, change the language or lose the battery in between.
        if (name) keepDraft(nameAnswer(key, name), values[name]);
        // The check reports to this very place.
        if (type === 'change') checkAgain();
      },
    });
  }, [subscribe, key]);

  return (
    <View style={layoutSharedStyles.flex}>
      <FormScroll contentContainerStyle={styles.content}>
        <StepHeader steps={steps} index={index} />
        <FormProvider {...form}>
          {missing ? (
            <RecordContent query={missing} />
          ) : (
            fields.map((field) => <StepInput key={field.name} field={field} />)
          )}
        </FormProvider>
      </FormScroll>
      <FooterBar>
        <View style={styles.buttons}>
          <Button
            variant="secondary"
            text={t('label.back')}
            disabled={index === 0 || isSending}
            onPress={onBack}
            style={layoutSharedStyles.flex}
          />
          <Button
            text={t(index === steps.length - 1 ? 'label.submit' : 'label.next')}
            loading={isSending}
            disabled={isSending || isReadingFile || (missing && !canBeSkipped)}
            onPress={() => void form.handleSubmit(onNext)()}
            style={layoutSharedStyles.flex}
          />
        </View>
      </FooterBar>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: FIELD_GAP, paddingHorizontal: layoutPadding, paddingBottom: 24 },
  buttons: { flexDirection: 'row', gap: 12 },
});
