/**
 * Shapes of a survey and its questions; `question_type` decides in `isSettled` and `keepOffered`
 * how an answer is treated.
 */
export const QuestionTypeEnum = {
  OPEN_TEXT: 'open_text',
  RATING: 'rating',
  NPS: 'nps',
  SINGLE_CHOICE: 'single_choice',
  MULTIPLE_CHOICE: 'multiple_choice',
} as const;

export type SurveyQuestion = {
  id: number;
  title_i18n: string;
  /**
   * `string & {}` lets unknown types through while editors still suggest the listed ones, so
   * comparisons need a default branch.
   */
  question_type: (typeof QuestionTypeEnum)[keyof typeof QuestionTypeEnum] | (string & {});
  metadata?: {
    is_required?: boolean;
    /** Only for questions with a choice of answers. */
    options?: { value_i18n: string | number }[] | null;
  } | null;
};

export type SurveyDetails = {
  survey_details?: { title_i18n?: string; ended_at?: string | null };
  survey_questions?: SurveyQuestion[];
  /** Submitted by the signed-in employee. */
  is_submitted?: boolean;
  is_closed?: boolean;
};
