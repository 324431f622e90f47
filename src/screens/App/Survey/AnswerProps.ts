import type { SurveyAnswer } from '@/data/surveys/surveyAnswers';

export type AnswerProps = {
  /** The question, for who doesn't see it above. */
  label: string;
  /** What is offered, where the survey says it. */
  options: readonly string[];
  value: SurveyAnswer | undefined;
  handleChange: (answer: SurveyAnswer) => void;
};
