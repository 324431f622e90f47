/*
 * Runs the request list actions on the app's store, with `fetch` and the alerts replaced, and
 * checks what is sent, how often a message appears and what the store then holds. `beforeEach`
 * sets a successful `answer`; a test that needs another replaces it before dispatching, because
 * the stub reads it at each call. The store keeps its state between tests, so the test of a
 * failure compares with a state it has just read.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { dedupedInitializeMigratedStorage } from '@/core/storage/migratedStorage';
import { store } from '@/data/store';
import { alerts } from '@/platform/alerts';
import * as actions from './requestsListActions';

let answer: { status?: number; body: object };
const sent = vi.fn();
vi.stubGlobal('fetch', async (address: string, { method, body }: RequestInit) => {
  const { pathname, search } = new URL(address, 'https://service.test');
  // Decoding turns `%5B` back into `[` but leaves a `+` alone, which is why REJECT expects
  // `too+long`.
  sent(`${method} ${pathname}${decodeURIComponent(search)}`, body && JSON.parse(String(body)));
  return new Response(JSON.stringify(answer.body), { status: answer.status ?? 200 });
});
const said = vi.spyOn(alerts, 'alert').mockImplementation(() => {});

beforeEach(async () => {
  await dedupedInitializeMigratedStorage();
  sent.mockClear();
  said.mockClear();
  answer = { body: { success: true, message: 'Done' } };
});

const state = () => store.getState().requestsList;
const rejection = { requestID: 5, body: { request: { comments: 'too long' } } };
const APPROVE = 'POST /requests/approvals/5/approve?slug=';
const REJECT = 'POST /requests/approvals/5/reject?slug=&request[comments]=too+long';

// The actions are created while the table is built, but dispatched only in the test, after
// `beforeEach` has set the answer.
test.each([
  ['a list approves with a message', actions.onApproveAction(rejection), [APPROVE, {}], 1],
  ['home approves silently', actions.onApproveActionHomeScreen(rejection), [APPROVE, {}], 0],
  ['a list rejects with the reason in the query', actions.onRejectAction(rejection), [REJECT], 0],
  ['home rejects the same way', actions.onRejectActionHomescreen(rejection), [REJECT], 0],
  [
    'a request goes back for correction',
    actions.returnCorrection({ employee_id: 7, params: { request_id: 9, reason: 'dates' } }),
    ['PUT /employees/7/requests/return_for_correction?slug=&request_id=9&reason=dates'],
    0,
  ],
])('%s', async (_, action, [call, body], messages) => {
  await store.dispatch(action as ReturnType<typeof actions.onRejectAction>);
  // Loads made along the way don't count, but exactly one write must remain.
  const writes = sent.mock.calls.filter(([address]) => !address.startsWith('GET'));
  expect(writes).toEqual([[call, body]]);
  expect(said).toHaveBeenCalledTimes(messages);
});

test('a failed rejection on home shows one message and leaves the lists unchanged', async () => {
  await store.dispatch(actions.onRejectAction(rejection));
  const before = state();
  answer = { status: 400, body: { error: 'Already decided' } };
  // Not awaited yet, because the next line has to see the state while the answer is still out.
  const running = store.dispatch(actions.onRejectActionHomescreen(rejection));
  expect(state()).toEqual({ ...before, homeScreenActionFetching: true });
  await running;
  expect(state()).toEqual({ ...before, isRequestRejectedSuccessed: true });
  // The count covers both dispatches, so the successful rejection must have been silent.
  expect(said).toHaveBeenCalledExactlyOnceWith('Error', 'Already decided');
});

test('archived request types follow the active ones, if there are any', async () => {
  answer = { body: { data: { request_types: [{ id: 1 }], archived_request_types: [{ id: 2 }] } } };
  await store.dispatch(actions.getRequestTypes({ page: 1 }));
  expect(state().request_types).toEqual([{ id: 1 }, { id: 2 }]);
  // Without an archived list, the result is `{ id: 3 }` alone: a load replaces the earlier types
  // instead of adding to them.
  answer = { body: { data: { request_types: [{ id: 3 }] } } };
  await store.dispatch(actions.getRequestTypes(undefined));
  expect(state().request_types).toEqual([{ id: 3 }]);
});
