/*
 * These tests run the paging helpers against a real `QueryClient` and an observed infinite list.
 * Each test starts with three loaded pages, 'old 1' to 'old 3'. Changing `load` to return 'new'
 * texts shows which pages were loaded again, and its calls show which requests were made.
 */
import { InfiniteQueryObserver, QueryClient } from '@tanstack/react-query';
import { beforeEach, expect, test, vi } from 'vitest';
import { reloadFirstPage, restartLists, waitForReload } from './pages';

const queryKey = ['rows'];
const load = vi.fn<(page: number) => Promise<string>>();
let queryClient: QueryClient;
let observer: ReturnType<typeof observe>;

const observe = () =>
  new InfiniteQueryObserver(queryClient, {
    queryKey,
    queryFn: ({ pageParam }) => load(pageParam),
    initialPageParam: 1,
    // There is always a next page: with three pages loaded, the next is 4.
    getNextPageParam: (_, pages) => pages.length + 1,
  });

const find = () => {
  const list = queryClient.getQueryCache().find({ queryKey });
  if (!list) throw new Error('No list');
  return list;
};
const getPages = () => observer.getCurrentResult().data?.pages;

beforeEach(async () => {
  load.mockReset().mockImplementation(async (page) => `old ${page}`);
  // Without retries, a failing load is reported at once.
  queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  observer = observe();
  // An invalidation only refetches queries that are in use, so the list needs a subscriber.
  observer.subscribe(() => {});
  // Subscribing already starts page 1. The first round joins that load, and the other two add
  // pages 2 and 3.
  for (let page = 1; page <= 3; page++) await observer.fetchNextPage();
  expect(getPages()).toEqual(['old 1', 'old 2', 'old 3']);
  load.mockClear();
});

test('a refresh loads the first page, and a later invalidation reloads all pages', async () => {
  load.mockImplementation(async (page) => `new ${page}`);
  await reloadFirstPage(find());
  expect(getPages()).toEqual(['new 1']);
  await observer.fetchNextPage();
  load.mockClear();
  await queryClient.invalidateQueries({ queryKey });
  // Page 2 is requested again as well, so the restriction to the first page applied to that one
  // refresh only.
  expect(load.mock.calls).toEqual([[1], [2]]);
});

test('a refresh that fails keeps all pages and returns the error', async () => {
  const failure = new Error('Down');
  load.mockRejectedValue(failure);
  // The error is returned, not thrown, so the caller has to look at the result.
  expect(await reloadFirstPage(find())).toEqual({ error: failure });
  expect(getPages()).toHaveLength(3);
});

test("after `waitForReload`, the next page doesn't cancel a running reload", async () => {
  load.mockImplementation(async (page) => `new ${page}`);
  // Not awaited, so that the reload is still running at the next step. By default, `fetchNextPage`
  // would cancel it.
  void queryClient.invalidateQueries({ queryKey });
  await waitForReload(find());
  await observer.fetchNextPage();
  expect(getPages()).toEqual(['new 1', 'new 2', 'new 3', 'new 4']);
});

test('`restartLists` reduces a list that is not on screen to its first page, without a request', async () => {
  // Without its observer the list counts as not on screen.
  observer.destroy();
  load.mockClear();
  await restartLists(queryClient, queryKey);
  expect(load).not.toHaveBeenCalled();
  // The mark `isInvalidated` makes the remaining page stale, so it is reloaded when the list is
  // next shown.
  expect(find().state).toMatchObject({ data: { pages: ['old 1'] }, isInvalidated: true });
});
