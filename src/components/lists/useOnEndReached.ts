/** For a list's end: loads the next page of a paged query when there is one. */
export function useOnEndReached(fetchNextPage: () => unknown, hasNextPage: boolean | undefined) {
  return () => {
    if (hasNextPage) void fetchNextPage();
  };
}
