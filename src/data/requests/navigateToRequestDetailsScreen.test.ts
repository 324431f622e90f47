/*
 * Checks which details screen a record opens, with which parameters, and whether `navigate` or
 * `push` is called. Each row of the table holds a title, the record, the options, the expected
 * method and the expected parameters.
 */
import { expect, test, vi } from 'vitest';
import { navigateToRequestDetailsScreen } from './navigateToRequestDetailsScreen';

const employee = { id: 7 };
const leave = { request_type: 'LeaveCancellationRequest', employee };
const letter = { request_type: 'LetterRequest', employee };
const tab = { screen: 'RequestsV2DetailsInfoScreen', employeeId: 7 };

// An id of 0 in `request` falls through to the record's own 9. The cancellation also gives 9,
// because its `request`, 3, is the one to be cancelled.
test.each([
  ['a row', { ...leave, request: { id: 3 } }, {}, 'navigate', { ...tab, requestId: 3 }],
  [
    'a whole request',
    { ...leave, id: 9, request: { id: 0 } },
    {},
    'navigate',
    { ...tab, requestId: 9 },
  ],
  [
    'a whole request that cancels another one',
    { ...leave, id: 9, is_cancellation_request: true, request: { id: 3 } },
    {},
    'navigate',
    { ...tab, requestId: 9 },
  ],
  [
    'a row of a team, above another request',
    { ...leave, request: { id: 3 } },
    { sehaHrList: true, push: true },
    'push',
    { ...tab, requestId: 3, sehaHrList: true },
  ],
  ['a kind of the first generation', letter, { push: true }, 'push', { request_detail: letter }],
])('opens %s', (_, record, options, way, params) => {
  const navigation = { navigate: vi.fn(), push: vi.fn() };
  navigateToRequestDetailsScreen(record, navigation, options);
  const { navigate, push } = navigation;
  // If the expected method was not called, there is no first call to destructure and the test
  // fails here.
  const [[route, given]] = (way === 'push' ? push : navigate).mock.calls as [[string, object]];
  // Only the second generation's parameters contain `requestId`, so its presence decides the
  // expected route and whether `requestType` is added.
  const isNew = 'requestId' in params;
  expect(route).toBe(isNew ? 'RequestsV2DetailsScreen' : 'RequestDetailScreen');
  expect(given).toEqual({ ...params, ...(isNew && { requestType: record.request_type }) });
});
