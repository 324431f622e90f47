/** A handler for `onEndReached` that loads the next page when there is one. */
export function useOnEndReached(fetchNextPage: () => unknown, hasNextPage: boolean | undefined) {
  return () => {
    if (hasNextPage) void fetchNextPage();
  };
}
