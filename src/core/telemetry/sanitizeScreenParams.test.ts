/*
 * Checks which route parameters reach the reports, and the texts that stand in when none can.
 */
import { expect, test } from 'vitest';
import { sanitizeScreenParams } from './sanitizeScreenParams';

const endless: Record<string, unknown> = {};
// `id` is a tracked field, so the cycle reaches `JSON.stringify`, which throws.
endless.id = endless;

test.each([
  [{ password: 'x', id: 5 }, '{"id":5}'],
  [{ view_only: false, status: null }, '{"view_only":false}'],
  [{ request_detail: { request_id: 1, reason: 'ill' } }, '{"request_detail":{"request_id":1}}'],
  [{ reason: 'ill' }, '[params without trackable fields]'],
  [endless, '[unserializable params]'],
  [{}, undefined],
])('the route parameters %o are reported as %s', (params, expected) => {
  expect(sanitizeScreenParams(params)).toBe(expected);
});
