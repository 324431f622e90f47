/*
 * Checks that a failed decision is reported through its rejection alone. The stubbed fetch answers
 * GET with 403 and everything else with 400, so both the decision and a lookup after it are
 * refused while the real interceptor is installed.
 */
import { expect, test, vi } from 'vitest';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { store } from '@/data/store';
import { alerts } from '@/platform/alerts';
import { setUpInterceptor } from '../session/setUpInterceptor';
import { postApproveRequest } from './requestsApi';
import { sendDecision } from './sendDecision';

vi.stubGlobal('fetch', async (_: string, { method }: RequestInit) =>
  Response.json({ error: 'Not yours' }, { status: method === 'GET' ? 403 : 400 }),
);

test('a refused lookup after a failed decision shows no alert', async () => {
  setUpInterceptor(store);
  const said = vi.spyOn(alerts, 'alert').mockImplementation(() => {});
  const row = { id: 5, employee: { id: 7 }, request: { id: 9 } };
  queryClient.setQueryData(QueryKeys.requests.teamRequests({}, true), {
    pages: [{ requests: [row] }],
  });
  const send = () => postApproveRequest({ requestID: 5 });
  const decided = sendDecision(send, { name: 'approval 5', decision: 'approved' });
  // The 400 belongs to the decision: sendDecision swallows an error of the lookup, so its 403 must
  // not surface here.
  await expect(decided).rejects.toMatchObject({ status: 400 });
  expect(said).not.toHaveBeenCalled();
});
