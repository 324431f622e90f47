/*
 * Hosts the onboarding form and switches to the success view once it has been sent. The steps and
 * lists come from useOnboardingForm, and OnboardingSteps does the actual asking. When that reports
 * the submission, the screen sets its flag and reloads the employee. A changed employee in the
 * store then clears the flag again, which brings the form back if the screen is still open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RecordContent } from '@/components/frames/EmployeeRecordScreen/RecordContent';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { useBackHandler } from '@/components/sheets/useBackHandler';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getUser } from '@/data/session/getUser';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useTranslation } from '@/i18n/useTranslation';
import { OnboardingSteps } from './OnboardingSteps';
import { OnboardingSuccess } from './OnboardingSuccess';
import { useOnboardingForm } from './useOnboardingForm';

/** The onboarding form of a new hire, step by step. */
export default function OnboardingFormScreen({ route }: ScreenProps<'OnboardingFormScreen'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const employee = useCurrentUser();
  // The employee as of the last render, kept only to notice a change.
  const [known, setKnown] = useState(employee);
  const [isSubmitted, setIsSubmitted] = useState(false);
  // After the submission, the next successful reload of the employee says how the onboarding goes
  // on.
  if (known !== employee) {
    // Has to be stored in the same pass: React renders again right after a state change during
    // rendering, and the comparison would otherwise stay true and loop.
    setKnown(employee);
    setIsSubmitted(false);
  }
  const { steps, lists, query } = useOnboardingForm();
  // After submitting, "back" would lead to the submitted form.
  useBackHandler(() => true, isSubmitted);
  // Stands after all hooks, because React needs the same hooks in the same order at each render.
  if (isSubmitted) return <OnboardingSuccess />;

  // The padding is for the loading and failure states only; the steps get the full width.
  const isShown = !query.isLoading && !query.error;
  return (
    <ScreenLayout topBarLabel={t('label.add_info')}>
      <View style={[styles.content, !isShown && styles.waiting]}>
        <RecordContent query={query}>
          {steps.length > 0 ? (
            <OnboardingSteps
              steps={steps}
              lists={lists}
              startAt={route.params?.stepName}
              onSubmitted={() => {
                // Set without waiting for the reload, so the success view appears at once. If the
                // reload leaves the employee unchanged, that view stays.
                setIsSubmitted(true);
                void dispatch(getUser({}));
              }}
            />
          ) : (
            <LoadFailure error={undefined} onRetry={query.refetch} />
          )}
        </RecordContent>
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  waiting: { padding: layoutPadding },
});
