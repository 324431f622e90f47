import { QuestionTypeEnum, type SurveyQuestion } from './Survey';

export type SurveyAnswer = string | number | string[];
/** By the id of the question. */
export type SurveyAnswers = Readonly<Record<number, SurveyAnswer>>;

export type SurveyAnswerItem = {
  survey_question_id: number;
  value: SurveyAnswer;
  survey_id: number;
};

const CHOICES: ReadonlySet<string | undefined> = new Set([
  QuestionTypeEnum.SINGLE_CHOICE,
  QuestionTypeEnum.MULTIPLE_CHOICE,
]);

/** Whether the person may go on to the next question. Free text is always required. */
export function isSettled(question: SurveyQuestion, answer: SurveyAnswer | undefined): boolean {
  if (question.question_type === QuestionTypeEnum.OPEN_TEXT)
    return Boolean(String(answer ?? '').trim());
  return answer !== undefined || !question.metadata?.is_required;
}

/**
 * The answers without choices that their question doesn't offer. A choice is the text of an option,
 * so one that was made in another language is no longer among them.
 */
export function keepOffered(
  questions: readonly SurveyQuestion[],
  answers: SurveyAnswers,
): SurveyAnswers {
  const offered: Record<number, SurveyAnswer> = {};
  for (const [key, answer] of Object.entries(answers)) {
    const id = Number(key);
    const { question_type, metadata } = questions.find((one) => one.id === id) ?? {};
    const options = metadata?.options?.map(({ value_i18n }) => String(value_i18n)) ?? [];
    if (!CHOICES.has(question_type)) offered[id] = answer;
    else if (Array.isArray(answer)) {
      const chosen = answer.filter((option) => options.includes(option));
      if (chosen.length > 0 || answer.length === 0) offered[id] = chosen;
    } else if (options.includes(String(answer))) offered[id] = answer;
  }
  return offered;
}

/** The answers to send: without empty ones, in the order of the questions' ids. */
export const getAnswerItems = (surveyId: string, answers: SurveyAnswers): SurveyAnswerItem[] =>
  Object.entries(answers)
    .filter(([, value]) => (value ?? '') !== '')
    .map(([id, value]) => ({
      survey_question_id: Number(id),
      value,
      survey_id: Number(surveyId),
    }));
