/*
 * Checks which decisions `findObstacle` blocks, and with which message key, when a right, the
 * approval step or the whole request is absent.
 */
import { expect, test } from 'vitest';
import { findObstacle, type ReasonFlow } from './ReasonFlow';

/**
 * Nothing blocks a decision on this request. The cases below take away one property at a time.
 */
const OPEN = { id: 1, approval: { id: 2 }, can_return_for_correction: true };

test.each<[ReasonFlow, object | undefined, string | undefined]>([
  ['correction', OPEN, undefined],
  [
    'correction',
    { ...OPEN, can_return_for_correction: false },
    'label.correction_no_longer_possible',
  ],
  ['rejection', { ...OPEN, can_return_for_correction: false }, undefined],
  ['rejection', { ...OPEN, approval: null }, 'be.employee.e_went_wrong'],
  ['cancellation', { ...OPEN, approval: null }, undefined],
  ['cancellation', undefined, 'label.request_not_loaded'],
  ['rejection', {}, 'label.request_not_loaded'],
])('a %s of %j is blocked by %s', (flow, details, obstacle) => {
  expect(findObstacle(flow, details)).toBe(obstacle);
});
