declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: { isUnasked?: boolean };
  }
}

/**
 * For what is loaded before somebody opens its screen. Nobody hears of a refusal: the screen asks again.
 * The query's function hands its `meta` to the call.
 */
export const AHEAD = { retry: false, meta: { isUnasked: true } } as const;
