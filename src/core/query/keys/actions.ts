export const actions = {
  /** The result of a store action for exactly this argument. */
  answer: (type: string, argument: unknown) => ['actions', type, argument] as const,
};
