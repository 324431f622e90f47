/*
 * Checks through the API that moving an employee does not shorten the lists of departments and job
 * titles. It reads both lists, gives the administrator the last entry of each and expects the same
 * lists afterwards.
 */
import { expect, it } from 'vitest';
import { openWorld } from '../../testing/inMemory.ts';

it('a department and a job title that nobody has any more can still be chosen', async () => {
  const world = await openWorld();
  const administrator = await world.signIn('administrator');
  const read = async (list: string) =>
    (await administrator.call(`/${list}?template=public`)).body.data[list];
  const lists = ['departments', 'job_titles'];
  const [departments, titles] = await Promise.all(lists.map(read));
  const answer = await administrator.call(`/employees/${administrator.id}`, 'PUT', {
    employee: {
      department_id: departments.at(-1).id,
      job_title_id: titles.at(-1).id,
      address_attributes: {},
      identification_info_attributes: {},
    },
  });
  expect(answer.status).toBe(200);
  // Compares whole lists, so a lost, added or reordered entry fails too.
  expect(await Promise.all(lists.map(read))).toEqual([departments, titles]);
});
