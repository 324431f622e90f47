/*
 * Checks how file names are cleaned and where an extension comes from: the content type, the name
 * or the URL. The rows show the order of preference when these sources disagree, and "bin" as the
 * last resort.
 */
import { expect, test } from 'vitest';
import {
  ensureFileNameExtension,
  getSafeExtensionFromContentType,
  getSafeExtensionFromFileName,
  getSafeExtensionFromUrl,
  getSafeFileName,
} from './safeFileNames';

test('path separators and special characters in names are replaced', () => {
  expect(getSafeFileName(' ../a\\b:c?.pdf ')).toBe('.._a_b_c_.pdf');
  // A blank name is replaced by a generated one, whose digits depend on the clock.
  expect(getSafeFileName('  ')).toMatch(/^image_\d+$/);
});

// "constructor" is also an inherited property of plain objects, which the lookup must not find.
test.each([
  ['text/plain; charset=utf-8', 'txt'],
  ['IMAGE/JPEG', 'jpeg'],
  ['image/svg+xml', 'svg'],
  ['application/vnd.ms-excel', 'vnd.ms-excel'],
  ['application/octet-stream', 'octet-stream'],
  ['application/', 'bin'],
  ['constructor', 'constructor'],
  [undefined, 'bin'],
])('content type %s', (contentType, extension) => {
  expect(getSafeExtensionFromContentType(contentType)).toBe(extension);
});

// An ending of digits alone or of eleven characters is no extension.
test.each([
  ['Scan.PDF', 'pdf'],
  ['archive.tar.gz', 'gz'],
  ['version.2024', undefined],
  ['dot.', undefined],
  ['long.abcdefghijk', undefined],
])('file name %s', (name, extension) => {
  expect(getSafeExtensionFromFileName(name)).toBe(extension);
});

// The type in the query wins over the path, even if it yields just "bin". In the disposition,
// `filename*` wins over `filename`. A relative address is no valid `URL` and is read up to its
// "?".
test.each([
  ['https://a.example/x.pdf?response-content-type=image%2Fpng', 'png'],
  ['https://a.example/x.pdf?content-type=application%2F', 'bin'],
  [
    `https://a.example/x?response-content-disposition=${encodeURIComponent("inline; filename=a.doc; filename*=UTF-8''%D9%85.xlsx")}`,
    'xlsx',
  ],
  ['https://a.example/x.pdf?response-content-disposition=inline', 'pdf'],
  ['files/x.png?y=1.zip', 'png'],
  ['', 'bin'],
])('address %s', (url, extension) => {
  expect(getSafeExtensionFromUrl(url)).toBe(extension);
});

test.each([
  ['Report', 'application/pdf; charset=utf-8', 'Report.pdf'],
  ['Report', 'application/octet-stream', 'Report.bin'],
  ['Report.doc', 'application/pdf', 'Report.doc'],
])('%s of type %s', (name, contentType, full) => {
  expect(ensureFileNameExtension(name, contentType)).toBe(full);
});

// `octet-stream` says nothing about the content, so the URL decides.
test('a name without an extension gets that of its URL', () => {
  const url = 'https://files.sa/Letter.docx?signature=1';
  expect(ensureFileNameExtension('Attachment', 'application/octet-stream', url)).toBe(
    'Attachment.docx',
  );
});
