import { QuestionTypeEnum, type SurveyQuestion } from './Survey';

export type SurveyAnswer = string | number | string[];
/** By the id of the question. */
export type SurveyAnswers = Readonly<Record<number, SurveyAnswer>>;

export type SurveyAnswerItem = {
  survey_question_id: number;
  value: SurveyAnswer;
  survey_id: number;
};

/** Whether the person may go on to the next question. Free text is always required. */
export function isSettled(question: SurveyQuestion, answer: SurveyAnswer | undefined): boolean {
  if (question.question_type === QuestionTypeEnum.OPEN_TEXT)
    return Boolean(String(answer ?? '').trim());
  return answer !== undefined || !question.metadata?.is_required;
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
