/**
 * Builds the cache key for the questions of one survey.
 */
export const surveys = {
  questions: (id: string) => ['surveys', 'questions', id] as const,
};
