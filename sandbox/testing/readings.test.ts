/*
 * Signs in as the manager and reads each address once, checking the status and the part of the
 * data listed beside it. Every row gets a fresh world.
 */
import { expect, it } from 'vitest';
import { openWorld } from './inMemory.ts';

const page = 'page=1&rpp=15';

// The calls that screens make when they open. If one of these addresses were missing, a screen
// would stay empty.
it.each([
  ['/hr/announcement_recipients/unread_exists', { unread_exists: true }],
  [`/hr/announcement_recipients?${page}`, { pagination: { next_page: 2 } }],
  [`/notifications?all=true&${page}&category[]=requests`, { notifications: expect.any(Array) }],
  ['/notifications/unread', { unread: true }],
  [
    '/public_templates?filters[location]=true',
    { location: expect.arrayContaining([expect.objectContaining({ id: expect.any(Number) })]) },
  ],
  [`/employees/ID/team_members?${page}&search=`, { team_members: expect.any(Array) }],
  ['/employees/ID/family_details/?template=public', { family_details: expect.any(Array) }],
  [
    '/attendance/employees/ID/attendance_overview?date=2026-03-10',
    { employee_leaves: expect.any(Array) },
  ],
])('%s answers with its data', async (path, data) => {
  const manager = await (await openWorld()).signIn('manager');
  // Paths are written before the manager's id is known, so `ID` is filled in here: id 1001 gives
  // `/employees/1001/team_members`. Paths without it stay unchanged.
  const answer = await manager.call(path.replace('ID', String(manager.id)));
  expect(answer).toMatchObject({ status: 200, body: { data } });
});
