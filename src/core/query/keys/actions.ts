export const actions = {
  /** What an action of the store answered to exactly this argument. */
  answer: (type: string, argument: unknown) => ['actions', type, argument] as const,
};
