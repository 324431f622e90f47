/*
 * Tests the way of a document from download through the cache to the viewer. Only `fetch`, the
 * viewer and, in one test, saving are replaced, so the assertions can look at real cache paths.
 * The cache is emptied before each test, because a document kept from an earlier one would make a
 * download unnecessary.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { files } from '@/platform/files';
import { getUrlCacheKey } from './getUrlCacheKey';
import { openCachedDocument } from './openCachedDocument';

const view = vi.spyOn(files, 'view').mockResolvedValue();
/**
 * Creates a response per call, since the body of a response can be read only once.
 */
const fetched = vi.fn(async () => new Response('content'));
vi.stubGlobal('fetch', fetched);

beforeEach(async () => {
  // Forgets the calls but keeps the implementations, so `view` still resolves.
  vi.clearAllMocks();
  await files.clear();
});

test('a document is downloaded once, although the signature in its address changes', async () => {
  const document = { fileName: ' Report/Q1 ', contentType: 'application/pdf; charset=utf-8' };
  for (const signature of ['a', 'b']) {
    // `getUrlCacheKey` drops the signature but keeps "version=2", so both rounds lead to the same
    // folder.
    const url = `https://files.test/7?Signature=${signature}&version=2`;
    await openCachedDocument({ ...document, url });
  }
  expect(fetched).toHaveBeenCalledTimes(1);
  // The slash in the name becomes an underscore, the outer spaces go, and the extension follows
  // from the content type.
  const path = expect.stringMatching(/^cache:\/documents\/url-[\w-]+\/Report_Q1\.pdf$/);
  expect(view).toHaveBeenLastCalledWith(path, { mimeType: 'application/pdf' });
});

test('a failed download rejects, leaves no file behind and can be repeated', async () => {
  const document = { url: 'https://files.test/a%20b.txt', cacheKey: 'request-attachment-../4' };
  // Applies to one call only; the second attempt gets the normal response and must not meet a
  // remembered failure.
  fetched.mockResolvedValueOnce(new Response('', { status: 404 }));
  await expect(openCachedDocument(document)).rejects.toThrow('Download failed with status 404');
  expect(await files.exists('cache:/documents')).toBe(false);

  await openCachedDocument(document);
  // The dots and the slash of the key become "___", which keeps it a single folder below
  // "documents". The name comes from the address, with "%20" decoded.
  const path = 'cache:/documents/request-attachment-___4/a b.txt';
  expect(view).toHaveBeenCalledWith(path, { mimeType: undefined });
});

test('a file that no app can open can be saved', async () => {
  const save = vi.spyOn(files, 'save').mockResolvedValue('saved');
  view.mockRejectedValueOnce(new Error('No app for it'));
  await openCachedDocument({ url: 'https://files.test/2', fileName: 'all.zip' });
  expect(save).toHaveBeenCalledWith(expect.any(String), { fileName: 'all.zip' });
});

test('a document that is opened twice at the same time is shown both times', async () => {
  const document = { url: 'https://files.test/1', fileName: 'a.txt' };
  // The second call starts while the first is still pending. Only the number of views is fixed
  // here, not that of downloads.
  await Promise.all([openCachedDocument(document), openCachedDocument(document)]);
  expect(view).toHaveBeenCalledTimes(2);
});

test('a download that ends after the sign-out is neither opened nor kept', async () => {
  const { promise, resolve: arrive } = Promise.withResolvers<Response>();
  fetched.mockReturnValueOnce(promise);
  void openCachedDocument({ url: 'https://files.test/payslip.pdf' });
  // Without this wait, the cache could be cleared before the download has begun.
  await vi.waitFor(() => expect(fetched).toHaveBeenCalled());
  await files.clear();
  arrive(new Response('salary'));
  // Leaves time for the late steps; otherwise the checks that nothing happened would pass too
  // early.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(view).not.toHaveBeenCalled();
  expect(await files.exists('cache:/documents')).toBe(false);
});

test('the cache key of an address ignores its signature and the order of its parameters', () => {
  // With factor 31, "abc" gives (97 * 31 + 98) * 31 + 99 = 96354, which is "22ci" in base 36.
  // Factor 131 gives 1677554, "zyeq".
  expect(getUrlCacheKey('abc')).toBe('url-22ci-zyeq');
  const addresses = ['https://a.test/1?b=2&X-Amz-Date=1&a=1', 'https://a.test/1?a=1&b=2'];
  // Both addresses are reduced to "a=1&b=2": the date is dropped and the rest sorted.
  expect(new Set(addresses.map(getUrlCacheKey)).size).toBe(1);
});
