/*
 * Leads through the questions of a survey one at a time and sends all answers together after the
 * last. The answers live in a draft, not in the widgets: `Question` picks a widget by type, the
 * widget reports a new value, and `setAnswers` writes it to the draft. At each render
 * `keepOffered` derives the answers to show and send from that draft and the current questions. A
 * successful submit clears the draft and then calls `onEnd`; a failed one leaves it, so the user
 * can try again.
 */
import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterBar } from '@/components/frames/KeyboardFooter/FooterBar';
import { TopBar } from '@/components/frames/ScreenLayout/TopBar';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { toastFailure } from '@/components/messages/toastFailure';
import { useOpenForm } from '@/core/navigation/openForms';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useFormExit } from '@/core/navigation/useFormExit';
import { useDraft } from '@/core/session/useDraft';
import { QuestionTypeEnum, type SurveyQuestion } from '@/data/surveys/Survey';
import {
  isSettled,
  type KeptAnswers,
  keepOffered,
  type SurveyAnswers,
} from '@/data/surveys/surveyAnswers';
import { useSurveyAnswers } from '@/data/surveys/useSurvey';
import { Button } from '@/design-system/Button/Button';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { ProgressBar } from '@/design-system/ProgressBar/ProgressBar';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { StepView } from '@/platform/stepView';
import type { AnswerProps } from './AnswerProps';
import { EmojiChoiceAnswer, MultiChoiceAnswers, SingleChoiceAnswers } from './ChoiceAnswers';
import { CloseButton } from './CloseButton';
import { NpsAnswers } from './NpsAnswers';
import { OpenTextAnswer } from './OpenTextAnswer';

/**
 * The lookup may give undefined: for a type that isn't listed, `Question` shows the title without
 * a widget.
 */
const WIDGETS: Record<string, ComponentType<AnswerProps> | undefined> = {
  [QuestionTypeEnum.OPEN_TEXT]: OpenTextAnswer,
  [QuestionTypeEnum.RATING]: EmojiChoiceAnswer,
  [QuestionTypeEnum.NPS]: NpsAnswers,
  [QuestionTypeEnum.SINGLE_CHOICE]: SingleChoiceAnswers,
  [QuestionTypeEnum.MULTIPLE_CHOICE]: MultiChoiceAnswers,
};

/**
 * Stands outside the component so that each render passes the same object to `useDraft`.
 */
const NO_ANSWERS: KeptAnswers = { answers: {} };

type Props = { id: string; questions: SurveyQuestion[]; onEnd: () => void };

export function SurveyPages({ id, questions, onEnd }: Props) {
  const { t, language } = useTranslation();
  const { goBack } = useAppNavigation();
  const [kept, keep] = useDraft(`survey answers ${id}`, NO_ANSWERS);
  // The third argument is the questions for which the answers were given. In an unchanged language
  // the current ones serve; after a switch the stored ones are needed, because a chosen option is
  // kept as its text in the old language. Without a draft there is no stored language, so
  // undefined is passed.
  const answers = keepOffered(
    questions,
    kept.answers,
    kept.language === language ? questions : kept.questions,
  );
  // The language and questions go in with every change, since the texts of chosen options can be
  // traced back to their options only with them.
  const setAnswers = (next: SurveyAnswers) => keep({ answers: next, language, questions });
  useOpenForm();
  const { mutate, isBusy } = useSurveyAnswers(id, {
    onSuccess: () => {
      keep(undefined);
      onEnd();
    },
    onError: toastFailure,
  });
  useFormExit(isBusy);
  const [index, setIndex] = useState(0);
  // Undefined for a survey without questions. The page then has no question, and the button stays
  // disabled.
  const question = questions[index];
  const isLast = index + 1 === questions.length;
  // The question on screen already counts: the second of three gives 67, the last 100. `|| 1`
  // prevents a division by zero, and `Math.min` keeps the value at 100 or below if the list gets
  // shorter than the index.
  const percentage = Math.round(Math.min((index + 1) / (questions.length || 1), 1) * 100);

  // Sends `answers`, which have been through `keepOffered`, rather than the raw content of the
  // draft.
  const handleNext = () => {
    if (isLast) void mutate(answers);
    else setIndex(index + 1);
  };

  // `key={index}` makes a new scroll view for each question, so that it begins at the top and no
  // widget carries its inner state over to a question of the same type. The button stays disabled
  // until `isSettled` accepts the current answer, so later questions can't be reached before that.
  return (
    <>
      <TopBar
        hideBackButton
        labelElement={
          <>
            <CloseButton onPress={goBack} />
            <ProgressBar
              accessibilityLabel={`${percentage}%`}
              value={percentage}
              style={styles.progress}
            />
            <Typography
              variant="labelMedium"
              appearance="secondary"
              testID="progress-percentage-text"
            >
              {`${percentage}%`}
            </Typography>
          </>
        }
      />
      <View style={layoutSharedStyles.flex}>
        <ScrollView
          key={index}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.page}
        >
          <Typography appearance="secondary">{`(${index + 1})`}</Typography>
          {question ? (
            <Question
              question={question}
              value={answers[question.id]}
              handleChange={(value) => setAnswers({ ...answers, [question.id]: value })}
            />
          ) : null}
        </ScrollView>
        <LoadingModal loading={isBusy} />
      </View>
      <FooterBar>
        <StepView step={index} style={styles.buttons}>
          {index > 0 ? (
            <Button
              variant="secondary"
              text={t('cta.previous')}
              onPress={() => setIndex(index - 1)}
              style={styles.button}
            />
          ) : null}
          <Button
            text={t(isLast ? 'label.submit' : 'label.next')}
            loading={isBusy}
            disabled={isBusy || !question || !isSettled(question, answers[question.id])}
            onPress={handleNext}
            testID={isLast ? 'submit-survey-btn' : 'next-question-btn'}
            style={styles.button}
          />
        </StepView>
      </FooterBar>
    </>
  );
}

type QuestionProps = Pick<AnswerProps, 'value' | 'handleChange'> & { question: SurveyQuestion };

/**
 * `answer` carries `value` and `handleChange` through to the widget unchanged. The title also
 * serves as the widget's label for screen readers, and questions without options of their own get
 * an empty list.
 */
function Question({ question, ...answer }: QuestionProps) {
  const { title_i18n: title, question_type, metadata } = question;
  const Widget = WIDGETS[question_type];
  return (
    <>
      <Typography variant="titleLarge" style={styles.title}>
        {title}
        {metadata?.is_required ? <Typography appearance="stateDanger"> *</Typography> : null}
      </Typography>
      {Widget ? (
        <Widget
          {...answer}
          label={title}
          options={(metadata?.options ?? []).map(({ value_i18n }) => String(value_i18n))}
        />
      ) : null}
    </>
  );
}

/**
 * Both buttons have `flex: 1` and share the row equally; on the first question the next button is
 * alone and fills it.
 */
const styles = StyleSheet.create({
  progress: { flex: 1 },
  page: { gap: 8, padding: layoutPadding, paddingBottom: 32 },
  title: { marginBottom: 16 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
