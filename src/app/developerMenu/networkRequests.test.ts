/*
 * Checks how a response becomes a status text and colour, and how the recorded calls are filtered.
 */
import { expect, test } from 'vitest';
import type { CapturedRequest } from '@/core/http/capturedRequests';
import { filterRequests, getStatusColor, getStatusText } from './networkRequests';

// Without a numeric status, a string or an `error` field counts as "400+". The colour is derived
// from the expected text, so each row tests both steps.
test.each([
  [undefined, '---', 'grey'],
  ['Network Error', '400+', 'red'],
  [{ data: {} }, '200', 'green'],
  [{ status: 302, error: 'moved' }, '302', 'orange'],
  [{ statusCode: 500 }, '500', 'red'],
  [{ error: 'No leave left' }, '400+', 'red'],
  [{ status: 'pending' }, 'pending', 'grey'],
])('response %j is shown as %s in %s', (response, text, color) => {
  expect(getStatusText(response)).toBe(text);
  expect(getStatusColor(text)).toBe(color);
});

// Id 1 occurs twice, in different case, and must be found once. An empty search matches every
// address.
test('calls are found by a part of their address and by method, each once', () => {
  const call = (uniqueId: string, url: string, method: string) =>
    ({ uniqueId, url, method }) as CapturedRequest;
  const calls = [
    call('1', '/Requests/7', 'get'),
    call('1', '/requests/7', 'get'),
    call('2', '/requests', 'POST'),
    call('3', '/sessions', 'GET'),
  ];
  const find = (search: string, method?: string) =>
    filterRequests(calls, search, method).map(({ uniqueId }) => uniqueId);
  expect(find('REQ')).toEqual(['1', '2']);
  expect(find('', 'GET')).toEqual(['1', '3']);
  expect(find('', 'PATCH')).toEqual([]);
});
