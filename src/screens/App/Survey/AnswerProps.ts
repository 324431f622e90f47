import type { SurveyAnswer } from '@/data/surveys/surveyAnswers';

export type AnswerProps = {
  /** The question, for screen readers. */
  label: string;
  /** The options, for questions that have their own. */
  options: readonly string[];
  value: SurveyAnswer | undefined;
  handleChange: (answer: SurveyAnswer) => void;
};
