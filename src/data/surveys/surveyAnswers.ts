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

/** Answers that are kept until they are sent, with the questions as they were asked. */
export type KeptAnswers = {
  answers: SurveyAnswers;
  language?: string;
  questions?: readonly SurveyQuestion[];
};

const find = (questions: readonly SurveyQuestion[], id: number) =>
  questions.find((question) => question.id === id);

const getOptions = (question: SurveyQuestion | undefined) =>
  question?.metadata?.options?.map(({ value_i18n }) => String(value_i18n)) ?? [];

/**
 * The answers without choices that their question doesn't offer. A choice is the text of an option,
 * so `asked` has to contain the questions in the language in which the choices were made.
 */
export function keepOffered(
  questions: readonly SurveyQuestion[],
  answers: SurveyAnswers,
  asked = questions,
): SurveyAnswers {
  const offered: Record<number, SurveyAnswer> = {};
  for (const [key, answer] of Object.entries(answers)) {
    const id = Number(key);
    const question = find(questions, id);
    const options = getOptions(question);
    const former = getOptions(find(asked, id));
    const translate = (choice: string) =>
      former.length === options.length ? (options[former.indexOf(choice)] ?? []) : [];
    const chosen = [answer].flat().flatMap((choice) => translate(String(choice)));
    if (!CHOICES.has(question?.question_type)) offered[id] = answer;
    else if (Array.isArray(answer)) {
      if (chosen.length > 0 || answer.length === 0) offered[id] = chosen;
    } else if (chosen[0] !== undefined) offered[id] = chosen[0];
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
