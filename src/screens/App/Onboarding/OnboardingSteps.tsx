import { useState } from 'react';
import type { CompanyLists } from '@/data/onboarding/getStepPart';
import { keepAnswer, recallAnswer } from '@/data/onboarding/onboardingDraft';
import { StepForm } from './StepForm';
import type { FormStep } from './useOnboardingForm';
import { useSendStep } from './useSendStep';

type Props = {
  steps: readonly FormStep[];
  lists: CompanyLists;
  startAt?: string;
  onSubmitted: () => void;
};

/** Where the person is, kept like an answer. */
const PLACE = ['form', 'step'] as const;

/** One step at a time. */
export function OnboardingSteps({ steps, lists, startAt, onSubmitted }: Props) {
  const [key, setKey] = useState(() => startAt ?? recallAnswer(...PLACE));
  const index = Math.max(
    steps.findIndex((step) => step.key === key),
    0,
  );
  const goTo = (next: number) => {
    const { key: nextKey } = steps[next] ?? {};
    keepAnswer(...PLACE, nextKey);
    setKey(nextKey);
  };
  const { isSending, send } = useSendStep(steps, lists, {
    onStep: goTo,
    onSubmitted: () => {
      keepAnswer(...PLACE, undefined);
      onSubmitted();
    },
  });
  const step = steps[index];
  if (!step) return null;
  return (
    <StepForm
      key={step.key}
      steps={steps}
      index={index}
      isSending={isSending}
      onBack={() => goTo(index - 1)}
      onNext={() => send(index)}
    />
  );
}
