/*
 * Runs a list of addresses through `canOpenFile` and expects that only the https one and the one
 * with the service's own origin remain.
 */
import { expect, test, vi } from 'vitest';
import { BuildConfig } from '../config/BuildConfig';
import { canOpenFile } from './canOpenFile';

test('only files with an https address or from the service itself may be opened', () => {
  // The origin is compared up to the first slash, so a host that merely continues after "4000"
  // doesn't match.
  vi.spyOn(BuildConfig, 'BASE_URL', 'get').mockReturnValue('http://demo.localhost:4000/api');
  const open = [
    'https://files.example/a.pdf',
    'http://demo.localhost:4000/files/1',
    'http://files.example/https.pdf',
    'http://demo.localhost:4000.evil.example/1',
    'javascript:location="https://a"',
    'file:///cache/a.pdf',
    undefined,
  ].filter(canOpenFile);
  expect(open).toEqual(['https://files.example/a.pdf', 'http://demo.localhost:4000/files/1']);
});
