import { nowText } from '../clock.ts';
import type { StoredFile } from '../files.ts';
import type { Person } from '../people.ts';
import { notFound } from '../Refusal.ts';
import { nextId, type World, worldState } from '../World.ts';
import type { Written } from '../words.ts';
import type { ServiceRequest, Step } from './ServiceRequest.ts';

export const getStore = worldState(() => ({ requests: [] as ServiceRequest[], sequence: 100 }));

export const listRequests = (world: World): readonly ServiceRequest[] => getStore(world).requests;

export const findRequest = (world: World, id: number): ServiceRequest =>
  getStore(world).requests.find((request) => request.id === id) ?? notFound();

/** What somebody has filed of one type. */
export const requestsOf = <Facts = unknown>(
  world: World,
  { id }: Pick<Person, 'id'>,
  type: string,
): ServiceRequest<Facts>[] =>
  listRequests(world).filter(
    (request): request is ServiceRequest<Facts> => request.type === type && request.personId === id,
  );

/** Approved or still waiting: the request counts against limits and balances. */
export const isStanding = ({ status }: ServiceRequest): boolean =>
  ['pending', 'pending_for_correction', 'approved'].includes(status);

/** The step that waits for a decision, else the last one that was reached. */
export function currentStep({ steps }: ServiceRequest): Step {
  const step =
    steps.find(({ status }) => status === 'Pending') ??
    steps.findLast(({ status }) => status !== 'Waiting');
  return step ?? notFound();
}

export function findByApproval(world: World, approvalId: number) {
  for (const request of listRequests(world)) {
    const step = request.steps.find(({ id }) => id === approvalId);
    if (step) return { request, step };
  }
  return notFound();
}

export function addComment(
  world: World,
  request: ServiceRequest,
  author: Person,
  content: Written,
  file: StoredFile | null = null,
) {
  const createdAt = nowText(world);
  const comment = { id: nextId(world), authorId: author.id, content, createdAt, file };
  request.comments.push(comment);
  return comment;
}
