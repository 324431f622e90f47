/*
 * Checks which answers `expectFile` takes for the requested file, judging by the address, the type
 * and the first characters. A JSON type alone isn't enough to reject an answer: the text must also
 * begin like JSON, so a PDF sent with that type passes.
 */
import { expect, test } from 'vitest';
import { expectFile } from './expectFile';

test.each([
  ['a document', 'https://a.test/1', 'application/pdf', '%PDF-1.7', true],
  ['a document under a wrong type', 'https://a.test/1', 'application/json', '%PDF-1.7', true],
  [
    'a web page instead of a document',
    'https://a.test/1.pdf',
    '',
    '\n<!DOCTYPE html><html>',
    false,
  ],
  [
    'a web page whose address ends in .html',
    'https://a.test/guide.html?v=2',
    'text/html',
    '<html>',
    true,
  ],
  [
    'an error message in JSON',
    'https://a.test/1.pdf',
    'application/json; charset=utf-8',
    '{"error":"No"}',
    false,
  ],
  ['an empty response', 'https://a.test/1.pdf', 'application/pdf', '', false],
])('%s (%s, %s, %s) is accepted as the file: %s', (_, address, mimeType, beginning, isFile) => {
  // Wrapped in a function, so that `expect` can catch what it throws.
  const check = () => expectFile(address, mimeType, beginning);
  if (isFile) expect(check).not.toThrow();
  else expect(check).toThrow();
});
