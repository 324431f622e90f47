/*
 * Renders one step of the onboarding form and stores its answers as drafts while the person fills
 * it in. The drafts supply the default values, the resolver tidies and judges what was typed, and
 * a submission that passes runs `goOn`, which ends in `onNext`. No answers are handed over at that
 * point: useSendStep reads them back from the drafts, so a change that isn't stored isn't sent.
 * Default values and `lost` are taken at the first render, so another step needs a newly mounted
 * form.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useIsReadingFile } from '@/components/fields/Attachments/filesBeingRead';
import { FormScroll } from '@/components/fields/FormScroll/FormScroll';
import { RecordContent } from '@/components/frames/EmployeeRecordScreen/RecordContent';
import { FooterBar } from '@/components/frames/KeyboardFooter/FooterBar';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { useOpenForm } from '@/core/navigation/openForms';
import { isDraftLost, keepDraft } from '@/core/session/drafts';
import type { StepAnswers } from '@/data/onboarding/createValidationParams';
import { Button } from '@/design-system/Button/Button';
import { FIELD_GAP } from '@/design-system/Field/errorLine';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { findFault, tidyAnswers } from './findFault';
import { CALLING_CODE, type FieldKind } from './StepField';
import { StepHeader } from './StepHeader';
import { StepInput } from './StepInput';
import { getStartCode, hasStrandedAnswers, nameAnswer, recallAnswers } from './stepAnswers';
import type { FormStep } from './useOnboardingForm';

type Props = {
  steps: readonly FormStep[];
  /**
   * Zero-based. It must point into `steps`, because the component destructures the step without a
   * check.
   */
  index: number;
  isSending: boolean;
  onBack: () => void;
  onNext: () => void;
};

/**
 * Preselects the calling code of the company's country, because phone numbers are validated only
 * with one.
 */
function getStart(step: FormStep): StepAnswers {
  const answers = recallAnswers(step);
  const callingCode = getStartCode(step);
  // `||` rather than `??`, because recallAnswers returns an empty code while there is no number:
  // '' with a start code of '+966' becomes '+966', whereas a stored '+965' stays.
  return {
    ...answers,
    ...(callingCode && { [CALLING_CODE]: answers[CALLING_CODE] || callingCode }),
  };
}

const getDigits = (callingCode: string) => callingCode.replace('+', '');

const PAPERS: readonly FieldKind[] = ['photo', 'file', 'files'];

export function StepForm({ steps, index, isSending, onBack, onNext }: Props) {
  const { t } = useTranslation();
  const isReadingFile = useIsReadingFile();
  const step = steps[index] as FormStep;
  const { key, fields, missing, canBeSkipped } = step;
  const form = useForm<StepAnswers>({
    defaultValues: getStart(step),
    mode: 'onTouched',
    // Tidying comes first, so that a number typed as '١٢' is judged as '12'. While the company's
    // list is missing, `fields` is empty and the form passes, which lets a step that can be
    // skipped be left.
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
  const { subscribe, trigger, getFieldState, getValues, setFocus, setValue } = form;
  const callingCode = getStartCode(step);
  useEffect(() => {
    // The service's list, which loads later, may contain the preselected code without its plus.
    const chosen = String(getValues(CALLING_CODE));
    // With '+966' selected and '966' loaded, both reduce to 966 and the field takes the loaded
    // spelling. A different choice such as '965' is left alone.
    if (callingCode && chosen !== callingCode && getDigits(chosen) === getDigits(callingCode)) {
      setValue(CALLING_CODE, callingCode);
    }
  }, [callingCode, getValues, setValue]);
  // Determined once per mount, so the marked fields stay the same while files are attached again.
  const [lost] = useState(() =>
    fields.flatMap(({ name, kind }) =>
      PAPERS.includes(kind) && isDraftLost(nameAnswer(key, name)) ? [name] : [],
    ),
  );
  const [firstLost] = lost;
  useEffect(() => {
    if (firstLost) setFocus(firstLost);
  }, [firstLost, setFocus]);
  const goOn = () => {
    // Lost files of optional fields need not be attached again.
    for (const name of lost) {
      // Asked again, because a file attached since the first render must not be replaced with
      // undefined.
      if (isDraftLost(nameAnswer(key, name))) keepDraft(nameAnswer(key, name), undefined);
    }
    onNext();
  };
  // An earlier step whose list hasn't loaded: its answers would be missing from the submission.
  const stranded =
    index === steps.length - 1
      ? steps.find((each) => each.key !== key && hasStrandedAnswers(each))?.missing
      : undefined;

  /**
   * Validates other fields again after a change, because they may depend on it: a phone number
   * depends on its calling code.
   */
  const checkAgain = useEffectEvent(() => {
    // Fields that the person hasn't reached yet are left out, or they would show errors too early.
    // A field with `wantedWith` is checked even if untouched, because attaching the file makes it
    // required.
    const checked = fields.filter(({ name, wantedWith }) => {
      const { isTouched, invalid } = getFieldState(name);
      return isTouched || invalid || wantedWith;
    });
    void trigger(checked.map(({ name }) => name));
  });

  // The returned function ends the subscription when the step's key changes or the form unmounts.
  // `checkAgain` is an effect event, so it sees the current fields without being a dependency.
  useEffect(() => {
    // Restored answers are checked at once: a stored file without its expiry date is reported
    // before anything is typed.
    checkAgain();
    return subscribe({
      formState: { values: true },
      callback: ({ name, type, values }) => {
        // Validation and preselected values trigger this callback as well.
        if (type !== 'change') return;
        // Stored at each change: the person may leave to find a document, change the language or
        // run out of battery.
        if (name) keepDraft(nameAnswer(key, name), values[name]);
        checkAgain();
      },
    });
  }, [subscribe, key]);

  // Stranded answers of an earlier step block only the submission, since `stranded` stays
  // undefined before the last step. A step whose own list is missing blocks its button unless it
  // can be skipped.
  return (
    <View style={layoutSharedStyles.flex}>
      <FormScroll contentContainerStyle={styles.content}>
        <StepHeader steps={steps} index={index} />
        <FormProvider {...form}>
          {missing ? (
            <RecordContent query={missing} />
          ) : (
            fields.map((field) => (
              <StepInput
                key={field.name}
                field={lost.includes(field.name) ? { ...field, isLost: true } : field}
              />
            ))
          )}
        </FormProvider>
      </FormScroll>
      <FooterBar>
        {stranded?.error ? (
          <LoadFailure isSmall error={stranded.error} onRetry={() => void stranded.refetch()} />
        ) : null}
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
            disabled={isSending || isReadingFile || Boolean(stranded) || (missing && !canBeSkipped)}
            onPress={() => void form.handleSubmit(goOn)()}
            style={layoutSharedStyles.flex}
          />
        </View>
      </FooterBar>
      <LoadingModal loading={isSending} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: FIELD_GAP, paddingHorizontal: layoutPadding, paddingBottom: 24 },
  buttons: { flexDirection: 'row', gap: 12 },
});
