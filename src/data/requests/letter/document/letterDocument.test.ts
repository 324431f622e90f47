/*
 * Tests how letters are split into pages, how expired images are replaced, and how images are
 * embedded. Time is faked throughout, so expiry and timeouts don't depend on the real clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { jLogger } from '@/core/logging/jLogger';
import { files } from '@/platform/files';
import { buildLetterHtmlDocument } from './buildLetterHtmlDocument';
import { embedLetterImages } from './embedLetterImages';
import { LETTER_IMAGE_FALLBACK_SOURCE } from './letterImages';

/**
 * The header occurs once on each page, so splitting at it gives one piece more than there are
 * pages.
 */
const countPages = (content: string) =>
  buildLetterHtmlDocument({ header: 'HEAD', content, footer: 'FOOT' }).split('HEAD').length - 1;

// Blank pieces between markers make no page, but an empty letter still has one.
test.each([
  ['', 1],
  ['<!-- pagebreak --> <!-- pagebreak -->', 1],
  ['<!-- pagebreak -->One<!-- pagebreak --><!-- pagebreak -->Two', 2],
  ['One<!-- pagebreak -->Two<!-- pagebreak -->Three', 3],
])('the letter %j has %i pages', (content, count) => {
  expect(countPages(content)).toBe(count);
});

// At noon, an address signed at 11:30 for 3600 seconds is valid until 12:30, while one signed at
// 10:30 expired at 11:30.
beforeEach(() => {
  vi.useFakeTimers({ now: Date.parse('2026-03-10T12:00:00Z') });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * The escaped ampersand and the lower-case name check that parameters are found in either form.
 */
const signed = (date: string) =>
  `https://files.test/a.png?X-Amz-Date=${date}&amp;x-amz-expires=3600`;

test.each([
  ['an address that has not expired', signed('20260310T113000Z'), false],
  ['an expired address', signed('20260310T103000Z'), true],
  ['an address with an unknown date format', signed('2026-03-10'), false],
  ['an address without a signature', 'https://files.test/a.png', false],
])('an image with %s is replaced: %s', (_, address, isReplaced) => {
  const html = buildLetterHtmlDocument({ header: `<img alt="" src='${address}'>` });
  // The page's script always contains the fallback as well, but with spaces around `=`, so only
  // `src=` directly before the quote proves a replaced tag.
  expect(html.includes(`src='${LETTER_IMAGE_FALLBACK_SOURCE}'`)).toBe(isReplaced);
  expect(html.includes(address)).toBe(!isReplaced);
});

test('images are embedded, each is fetched once, and none of them delays the letter', async () => {
  vi.spyOn(jLogger, 'warn').mockReturnValue(undefined);
  const fetched: string[] = [];
  vi.spyOn(files, 'fetchToCache').mockImplementation(async (address, path) => {
    fetched.push(address);
    // Never settles, so only the timeout can end this download.
    if (address.includes('slow')) await new Promise(() => {});
    if (address.includes('gone')) throw new Error('404');
    const mimeType = address.includes('page') ? 'text/html' : 'image/png; charset=x';
    return { path, mimeType };
  });
  vi.spyOn(files, 'readBase64').mockResolvedValue('cGljdHVyZQ==');
  const image = (name: string) => `<img src="https://files.test/${name}?a=1&amp;b=2">`;
  const letter = embedLetterImages({
    header: image('logo'),
    content: image('logo') + image('gone') + image('slow') + image('page'),
  });
  // Exactly the time limit for an image; the slow one is given up here.
  await vi.advanceTimersByTimeAsync(10_000);
  const logo = `<img src="data:image/png;base64,cGljdHVyZQ==">`;
  const nothing = `<img src="${LETTER_IMAGE_FALLBACK_SOURCE}">`;
  // The image that turned out to be a web page keeps its remote address, while failed and slow
  // ones become the empty image.
  expect(await letter).toEqual({
    header: logo,
    content: logo + nothing + nothing + image('page'),
    footer: '',
  });
  // Five images but four addresses, as the logo occurs twice.
  expect(fetched).toHaveLength(4);
  expect(fetched[0]).toBe('https://files.test/logo?a=1&b=2');
});
