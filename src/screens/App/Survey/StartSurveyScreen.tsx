/*
 * Loads the survey whose id is in the route and shows an invitation to it, or a `SurveyNotice` if
 * it was already submitted or is closed. `LoadedPart` takes the query and hands the loaded survey
 * to the function inside it, where that choice is made. `Invitation` only draws and leaves the
 * navigation to its callbacks: starting passes the same id on to the questions screen, while the
 * later button and the cross share `close`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterBar } from '@/components/frames/KeyboardFooter/FooterBar';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { TopBar } from '@/components/frames/ScreenLayout/TopBar';
import { LoadedPart } from '@/components/messages/LoadedPart/LoadedPart';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { SurveyDetails } from '@/data/surveys/Survey';
import { useSurvey } from '@/data/surveys/useSurvey';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormate } from '@/utils/dateFormats';
import { CloseButton } from './CloseButton';
import { SurveyNotice } from './SurveyNotice';

/** Introduces a survey before its first question. */
export default function StartSurveyScreen({ route }: ScreenProps<'StartSurveyScreen'>) {
  const { id } = route.params;
  const { navigate } = useAppNavigation();
  // Names its target instead of going back, so the result doesn't depend on the screen from which
  // the survey was opened.
  const close = () => navigate('BottomTabs');
  // Being submitted goes before being closed: a survey that is both gets the notice for an
  // answered one, because `isClosed` is set only when `is_submitted` isn't.
  return (
    <ScreenLayout
      topBarElement={<TopBar hideBackButton labelElement={<CloseButton onPress={close} />} />}
    >
      <LoadedPart query={useSurvey(id)} testID="survey-loading-indicator">
        {(survey) =>
          survey.is_submitted || survey.is_closed ? (
            <SurveyNotice isClosed={!survey.is_submitted} />
          ) : (
            <Invitation
              survey={survey}
              onStart={() => navigate('SurveyQuestionsScreen', { id })}
              onLater={close}
            />
          )
        }
      </LoadedPart>
    </ScreenLayout>
  );
}

type InvitationProps = { survey: SurveyDetails; onStart: () => void; onLater: () => void };

function Invitation({ survey, onStart, onLater }: InvitationProps) {
  const { t } = useTranslation();
  // The details may be missing. The empty object then leaves the title and the end date undefined,
  // and the page is shown without them.
  const { title_i18n: title, ended_at: end } = survey.survey_details ?? {};
  // Without an end date `end && …` gives a falsy value, which the filter drops. A survey with 5
  // questions and no end then has two facts with one dot between them, not an empty place between
  // two dots. A missing list of questions counts as 0.
  const facts = [
    `${survey.survey_questions?.length ?? 0} ${t('label.questions')}`,
    end && `${t('label.end_date')} ${dateFormate(end)}`,
    t('label.confidential'),
  ].filter(Boolean);
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <Avatar variant="icon" icon={IconEnum.ClipboardCheck} color="blue" size="xxl" />
        <View style={styles.texts}>
          <Typography appearance="secondary" align="center">
            {t('label.your_voice_matters')}
          </Typography>
          <Typography variant="headlineMedium" align="center">
            {title}
          </Typography>
        </View>
        <Typography variant="bodySmall" appearance="secondary" align="center">
          {facts.join('  ·  ')}
        </Typography>
      </ScrollView>
      <FooterBar>
        <View style={styles.buttons}>
          <Button text={t('label.start_survey')} onPress={onStart} />
          <Button variant="secondary" text={t('label.later')} onPress={onLater} />
        </View>
      </FooterBar>
    </>
  );
}

/**
 * `flexGrow` lets short content fill the height, so that it is centred, while longer content can
 * still scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  texts: { gap: 8 },
  buttons: { gap: 12 },
});
