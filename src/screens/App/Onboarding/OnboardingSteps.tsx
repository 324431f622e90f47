import { useState } from 'react';
import { isDraftLost, keepDraft, recallDraft } from '@/core/session/drafts';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { StepView } from '@/platform/stepView';
import { findFault, tidyAnswers } from './findFault';
import type { CompanyLists } from './getStepFields';
import { StepForm } from './StepForm';
import { getStartCode, nameAnswer, recallAnswers } from './stepAnswers';
import type { FormStep } from './useOnboardingForm';
import { useSendStep } from './useSendStep';

type Props = {
  steps: readonly FormStep[];
  lists: CompanyLists;
  startAt?: string;
  onSubmitted: () => void;
};

/** Where the person is, kept like an answer. */
const PLACE = 'onboarding form.step';

const isComplete = (step: FormStep) => {
  if (step.names.some((name) => isDraftLost(nameAnswer(step.key, name)))) return false;
  const answers = tidyAnswers(step.fields, recallAnswers(step));
  return step.fields.every((field) => !findFault(field, answers));
};

/**
 * Where the person left off. An earlier step comes first when something is missing there: a paper that
 * the device could not keep, or a question that the company has added.
 */
function findPlace(steps: readonly FormStep[]): unknown {
  const place = recallDraft(PLACE);
  const index = steps.findIndex(({ key }) => key === place);
  return steps.slice(0, Math.max(index, 0)).find((step) => !isComplete(step))?.key ?? place;
}

/** One step at a time. */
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
        // The answers are read again once the inputs, and how the service writes calling codes, are known.
        key={`${step.key} ${step.fields.length} ${getStartCode(step)}`}
        steps={steps}
        index={index}
        isSending={isSending}
        onBack={() => goTo(index - 1)}
        onNext={() => send(index)}
      />
    </StepView>
  );
}
