import { useState } from 'react';
import { isDraftLost, keepDraft, recallDraft } from '@/core/session/drafts';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { StepView } from '@/platform/stepView';
import { findFault, tidyAnswers } from './findFault';
import type { CompanyLists } from './getStepFields';
import { StepForm } from './StepForm';
import { nameAnswer, recallAnswers } from './stepAnswers';
import type { FormStep } from './useOnboardingForm';
import { useSendStep } from './useSendStep';

type Props = {
  steps: readonly FormStep[];
  lists: CompanyLists;
  startAt?: string;
  onSubmitted: () => void;
};

/** Name of the draft that stores the current step. */
const PLACE = 'onboarding form.step';

const isComplete = (step: FormStep) => {
  if (step.names.some((name) => isDraftLost(nameAnswer(step.key, name)))) return false;
  const answers = tidyAnswers(step.fields, recallAnswers(step));
  return step.fields.every((field) => !findFault(field, answers));
};

/**
 * Returns the step at which the person stopped. An earlier step comes first if an answer is missing
 * there: a file that the device could not store, or a question that the company has added.
 */
function findPlace(steps: readonly FormStep[]): unknown {
  const place = recallDraft(PLACE);
  const index = steps.findIndex(({ key }) => key === place);
  return steps.slice(0, Math.max(index, 0)).find((step) => !isComplete(step))?.key ?? place;
}

/** Shows one step of the form at a time. */
export function OnboardingSteps({ steps, lists, startAt, onSubmitted }: Props) {
  const [key, setKey] = useState(() => startAt ?? findPlace(steps));
  const index = Math.max(
    steps.findIndex((step) => step.key === key),
    0,
  );
  const goTo = (next: number) => {
    const { key: nextKey } = steps[next] ?? {};
    keepDraft(PLACE, nextKey);
    setKey(nextKey);
  };
  const { isSending, send } = useSendStep(steps, lists, {
    onStep: goTo,
    onSubmitted: () => {
      keepDraft(PLACE, undefined);
      onSubmitted();
    },
  });
  const step = steps[index];
  if (!step) return null;
  return (
    <StepView step={index} style={layoutSharedStyles.flex}>
      <StepForm
        // Mounted again when the fields have loaded, because the form reads the stored answers only
        // once.
        key={`${step.key} ${step.fields.length}`}
        steps={steps}
        index={index}
        isSending={isSending}
        onBack={() => goTo(index - 1)}
        onNext={() => send(index)}
      />
    </StepView>
  );
}
