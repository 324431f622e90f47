declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: { isUnasked?: boolean };
  }
}

/**
 * Options for queries that are loaded before their screen opens. A missing permission isn't shown,
 * because the screen sends the request again. The query function has to pass its `meta` to the
 * request.
 */
export const AHEAD = { retry: false, meta: { isUnasked: true } } as const;
