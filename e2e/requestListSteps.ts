import type { Page } from '@playwright/test';
import type { JourneyWorld } from './world.ts';

export const openTeamRequests = async (page: Page) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  await page.getByRole('tab', { name: 'Team Requests' }).click();
};

/** Returns the queries of the requests for one list, in the order in which they were sent. */
export async function getQuestions(world: JourneyWorld, type: string) {
  const calls = await world.calls({ path: '/requests/approvals' });
  return calls.filter(({ query }) => query.type === type).map(({ query }) => query);
}

/** Rejects the newest request that waits for the manager, as if on another device. */
export async function rejectElsewhere(world: JourneyWorld) {
  const { token, call } = await world.openSession('manager');
  const path = '/requests/approvals?type=assigned_requests&filter[status][]=Pending';
  const { requests } = (await call(path, { token })) as { requests: { id: number }[] };
  const body = { request: { comments: 'Not now' } };
  await call(`/requests/approvals/${requests[0]?.id}/reject`, { token, body });
}
