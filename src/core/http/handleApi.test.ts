/*
 * Tests `handleApi` and its helpers together with the real `api`, storage and `ApiFailure`; only
 * `fetch` is replaced. Each test sets what `fetchMock` answers, sends requests, and checks either
 * what reached `fetch` or how the promise ended. Storage and `api.defaults` are shared by all
 * tests, so `beforeEach` resets them.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { getStorage } from '../storage/getStorage';
import { dedupedInitializeMigratedStorage } from '../storage/migratedStorage';
import { ApiFailure } from './ApiFailure';
import { api } from './api';
import { apiGet, apiGetPaginated, handleApi } from './handleApi';

const fetchMock = vi.fn<typeof fetch>();
vi.stubGlobal('fetch', fetchMock);

/**
 * Texts are sent as they are, so that a test can answer with HTML or broken JSON; other values
 * become JSON.
 */
const answer = (body: unknown, init?: ResponseInit) =>
  new Response(typeof body === 'string' ? body : JSON.stringify(body), init);

/**
 * Looks only at the latest call of `fetch`, so it has to be called before the next request is
 * sent.
 */
function lastRequest() {
  const [address, init] = fetchMock.mock.lastCall ?? [];
  return { url: new URL(String(address)), headers: new Headers(init?.headers) };
}

// The storage has to be initialized before `getStorage` is used to reset it.
beforeEach(async () => {
  await dedupedInitializeMigratedStorage();
  const storage = getStorage();
  storage.clearTokens();
  storage.slug = undefined;
  storage.locale = undefined;
  api.defaults.baseURL = 'https://service.test/mobile/v2/';
  api.defaults.headers = new Headers();
  api.defaults.params = {};
  // Creates a new `Response` for each call, because a body can be read only once.
  fetchMock.mockReset().mockImplementation(async () => answer({ data: 1 }));
});

/**
 * Read while the module loads, before the first `beforeEach` replaces it, so `afterAll` can
 * restore the original address.
 */
const { baseURL } = api.defaults;
afterAll(() => {
  api.defaults.baseURL = baseURL;
});

test('every request names the company, the language and the version', async () => {
  await apiGet('/things');
  // Without a stored slug the parameter is sent empty. The path `/mobile/v2/` is kept although
  // `/things` starts with a slash.
  expect(lastRequest().url.href).toBe('https://service.test/mobile/v2/things?slug=');
  expect(lastRequest().headers.get('locale')).toBe('en');
  expect(lastRequest().headers.get('content-type')).toBe('application/json');

  getStorage().slug = 'acme';
  getStorage().locale = 'ar';
  // Header names ignore case, so the stored slug has to replace this default rather than be sent
  // beside it.
  api.defaults.headers.set('Slug', 'earlier');
  // The parameter `slug` comes from the caller, but the header still comes from the storage.
  // `LOCALE` is set after `locale` and replaces "ar".
  await apiGet('things', { slug: 'other', a: 1 }, { LOCALE: 'en' });
  const { url, headers } = lastRequest();
  expect(url.search).toBe('?slug=other&a=1');
  expect(headers.get('slug')).toBe('acme');
  expect(headers.get('locale')).toBe('en');
  expect(headers.get('X-App-Version')).toMatch(/^android::\d/);
});

test("the caller's `page` overrides the default, and an absolute address is not changed", async () => {
  // The undefined page becomes 1, which `page: 3` in the parameters then overrides.
  await apiGetPaginated('https://spend.test/claims', undefined, 50, { page: 3 });
  expect(lastRequest().url.href).toBe('https://spend.test/claims?slug=&page=3&per_page=50');
});

// Texts that aren't JSON are shown only if they are short, have a 4xx status other than 429 and
// contain no `<` or `{`. A line break is allowed, so the text about the budget passes, while "Bad
// gateway" with 502 gives an empty message.
test.each([
  ['the `error`', 404, { error: 'Gone', message: 'Other' }, 'Gone'],
  ['the `message` in an `error` object', 400, { error: { message: 'No' } }, 'No'],
  ['the `message` in `errors`', 422, { errors: { message: 'Wrong' } }, 'Wrong'],
  [
    'the `message` in an `error` object, also with status 403',
    403,
    { error: { message: 'No' } },
    'No',
  ],
  ['nothing from a proxy', 502, 'Bad gateway', ''],
  ['a short plain text', 400, 'The budget\nis used up.', 'The budget\nis used up.'],
  ['nothing from a web page', 403, '<html>Forbidden</html>', ''],
  [
    'a text of the client for "too many requests"',
    429,
    'Retry later',
    expect.stringContaining('Please try again'),
  ],
  [
    'the `error` of a response with `success: false`',
    200,
    { success: false, error: 'Full' },
    'Full',
  ],
  ['nothing from an empty body', 500, '', ''],
  ['nothing from a login page of the network', 200, '<html>Sign in</html>', ''],
])('the message of a failure is %s', async (_, status, body, message) => {
  fetchMock.mockResolvedValue(answer(body, { status }));
  // Turns the rejection into a value. If the request succeeded, the body would arrive here and
  // fail the next check.
  const failure = await handleApi({ url: '/x', method: 'POST' }).catch((error) => error);
  expect(failure).toBeInstanceOf(ApiFailure);
  expect(failure).toMatchObject({ status, message, isTimeout: false });
});

// `data` decides here: null counts as no data, but an empty list is data, and then the error is
// ignored.
test.each([
  ['with an error and no data is refused', { success: false, error: 'Closed' }, false],
  [
    'with an error and empty data is refused',
    { success: false, error: 'Closed', data: null },
    false,
  ],
  ['with data succeeds', { success: false, error: 'Late', data: [] }, true],
  ['without a text succeeds', { success: false }, true],
])('a read whose response says `success: false` %s', async (_, body, isRead) => {
  fetchMock.mockResolvedValue(answer(body));
  // `allSettled` gives both outcomes the same form, so one test can check successes and refusals.
  const [end] = await Promise.allSettled([apiGet('/x')]);
  if (isRead) expect(end).toMatchObject({ value: body });
  else expect(end).toMatchObject({ reason: { message: 'Closed', status: 200 } });
});

// An empty body is enough, but a JSON object without `success: true` isn't, even if it contains
// `data`.
test.each([
  ['', true],
  [{ success: true }, true],
  [{ error: 'Too short' }, false],
  [{ data: {} }, false],
])('a write that needs `success` and gets %j is done: %s', async (body, isDone) => {
  fetchMock.mockResolvedValue(answer(body));
  const [end] = await Promise.allSettled([
    handleApi({ url: '/x', method: 'POST', needsSuccess: true }),
  ]);
  expect(end.status === 'fulfilled').toBe(isDone);
});

test.each(['', ' ', 'OK', '"ok"', 'null'])('the response %j confirms a write', async (text) => {
  // Each row sends up to three requests, and each needs its own unread body.
  fetchMock.mockImplementation(async () => answer(text));
  expect(await handleApi({ url: '/x', method: 'PUT' })).toEqual({});
  // `redirected` is a read-only getter of `Response`, so an own property has to hide it.
  const page = Object.defineProperty(answer(text), 'redirected', { value: true });
  // Applies to the next request only; the read after it gets the plain answer again.
  fetchMock.mockResolvedValueOnce(page);
  // After a redirect the same text may come from another page, so it doesn't prove that the write
  // was done.
  await expect(handleApi({ url: '/x', method: 'PUT' })).rejects.toMatchObject({ isUnsure: true });
  // A read needs data, so texts that confirm a write are failures here.
  if (text !== 'null') await expect(apiGet('/x')).rejects.toThrow(ApiFailure);
});

test.each([
  ['succeeds when the record no longer exists', { error: 'Not found' }, 404, true],
  ['fails when the 404 comes from a proxy', '<html>Not found</html>', 404, false],
  ['fails when the service rejects it', { error: 'Already paid' }, 400, false],
])('a deletion %s', async (_, body, status, isDone) => {
  fetchMock.mockImplementation(async () => answer(body, { status }));
  const deletions = [
    handleApi({ url: '/x', method: 'DELETE' }),
    handleApi({ url: '/x/cancel', method: 'POST', isDeletion: true }),
  ];
  const ends = await Promise.allSettled(deletions);
  expect(ends.map((end) => end.status === 'fulfilled')).toEqual([isDone, isDone]);
  // The same response to a PUT is a failure in every row, also the 404 that a deletion accepts.
  await expect(handleApi({ url: '/x', method: 'PUT' })).rejects.toMatchObject({ status });
});

test('the time-out grows with the size of the body', async () => {
  vi.useFakeTimers();
  const abort = vi.fn();
  // Never settles, so only the time-out can end the request.
  fetchMock.mockImplementation((_, init) => {
    init?.signal?.addEventListener('abort', abort);
    return new Promise(() => {});
  });
  void handleApi({ url: '/x', method: 'POST', data: 'x'.repeat(320 * 1024) });
  // The async variant also lets the awaited steps before `fetch` run. The limit for 320 KB must
  // lie between 39 and 41 seconds, whereas a read without a body ends after 30.
  await vi.advanceTimersByTimeAsync(39_000);
  expect(abort).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(2000);
  vi.useRealTimers();
  expect(abort).toHaveBeenCalled();
});

test('a request fails without a connection, and after the time-out', async () => {
  fetchMock.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  const offline = await apiGet('/x').catch((error) => error);
  // The message is empty, so that the caller can show its own.
  expect(offline).toMatchObject({ name: 'ApiFailure', message: '', status: undefined });

  vi.useFakeTimers();
  fetchMock.mockImplementationOnce(
    (_, init) =>
      new Promise((_resolve, reject) => {
        // A real `fetch` rejects when its signal is aborted; the mock has to do this itself.
        init?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );
  // The `catch` is attached at once, because the rejection already happens while the timers
  // advance.
  const late = apiGet('/x').catch((error) => error);
  await vi.advanceTimersByTimeAsync(30_000);
  vi.useRealTimers();
  expect(await late).toMatchObject({
    isTimeout: true,
    message: "We're experiencing a temporary delay. Please try again.",
  });
});

test('only a response to a request with the current token renews the token', async () => {
  const storage = getStorage();
  storage.setTokens('first', 'refresh');
  const settle: (() => void)[] = [];
  fetchMock.mockImplementation(
    (_, init) =>
      new Promise((resolve) => {
        // `settle.length` is read before the push, so the first request gets `after-first-0` and
        // the second `after-first-1`.
        const upgrade = `after-${new Headers(init?.headers).get('Access-Token')}-${settle.length}`;
        const headers = { 'X-Access-Token-Upgrade': upgrade };
        settle.push(() => resolve(answer({}, { headers, status: 200 })));
      }),
  );
  const both = [apiGet('/a'), apiGet('/b')];
  // Both requests must have left with the token "first" before either is answered.
  await vi.waitFor(() => expect(settle).toHaveLength(2));
  // The second is answered first and stores `after-first-1`. The late answer to the first was
  // requested with "first", which is no longer current, so `after-first-0` is ignored.
  settle[1]?.();
  await both[1];
  settle[0]?.();
  await both[0];
  expect(storage.accessToken).toBe('after-first-1');
  expect(storage.refreshToken).toBe('refresh');
});
