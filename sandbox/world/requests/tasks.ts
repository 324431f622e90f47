import { getPerson } from '../people.ts';
import type { World } from '../World.ts';
import { type Words, words } from '../words.ts';
import type { ServiceRequest } from './ServiceRequest.ts';

type Task = { category?: string; name: Words };

/** The task that is done while the request waits for approval. */
const CHECK: Task = {
  name: words('Check the request against the policy', 'مراجعة الطلب وفق السياسة'),
};

/**
 * What the company does for a request: it is checked when it comes in, and carried out once it is
 * approved.
 */
export function taskRecords(world: World, request: ServiceRequest, work: Task) {
  const { id, createdAt, status, steps } = request;
  const assigneeId = steps.at(-1)?.assigneeId ?? request.personId;
  const outcome = { approved: 'completed', pending: 'pending', pending_for_correction: 'pending' };
  return [work, CHECK].map((task, index) => ({
    id: 10 * id + index,
    category: task.category ?? 'other',
    status: task === CHECK ? 'completed' : (outcome[status as keyof typeof outcome] ?? 'rejected'),
    // The newest comes first.
    created_at: new Date(Date.parse(createdAt) + (1 - index) * 60_000).toISOString(),
    organization_task: { name_i18n: task.name },
    assignee: { name_i18n: getPerson(world, assigneeId).name },
  }));
}
