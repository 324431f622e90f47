import { useState } from 'react';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { LoadedPart } from '@/components/messages/LoadedPart/LoadedPart';
import { closeScreens } from '@/core/navigation/closeScreens';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useSurvey } from '@/data/surveys/useSurvey';
import { SurveyNotice } from './SurveyNotice';
import { SurveyPages } from './SurveyPages';

/** Asks one question after the other, and sends all answers at the end. */
export default function SurveyQuestionsScreen({ route }: ScreenProps<'SurveyQuestionsScreen'>) {
  const { id } = route.params;
  const query = useSurvey(id);
  // Stored here as well, because the service may still report the survey as open.
  const [hasEnded, setHasEnded] = useState(false);
  const navigation = useAppNavigation();
  const end = () => {
    setHasEnded(true);
    // The invitation would only say once more that the survey was answered.
    closeScreens(navigation, { names: ['StartSurveyScreen'], param: 'id', id });
  };
  if (hasEnded) {
    return (
      <ScreenLayout topBarElement={false}>
        <SurveyNotice />
      </ScreenLayout>
    );
  }
  return (
    <ScreenLayout topBarElement={query.data ? false : undefined}>
      <LoadedPart query={query}>
        {({ is_submitted, survey_questions }) =>
          is_submitted ? (
            <SurveyNotice />
          ) : (
            <SurveyPages id={id} questions={survey_questions ?? []} onEnd={end} />
          )
        }
      </LoadedPart>
    </ScreenLayout>
  );
}
