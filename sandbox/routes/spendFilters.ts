/*
 * Holds what the lists of claims and of reports share. A list route extends spendFilter with
 * parameters of its own, turns the parsed query into a world filter with readFilter, adds its
 * search text, and gives what it found to paged together with the same query.
 */
import { z } from 'zod';
import { dayText, flag, texts } from '../service/fields.ts';
import { paginate } from '../world/paging.ts';
import type { SpendFilter } from '../world/spending/spendLists.ts';

/**
 * optional wraps the coercion, so a missing bound stays undefined; coerced, it would become NaN
 * and fail.
 */
const amount = z.coerce.number().optional();

/** The query parameters that the lists of reports and of claims have in common. */
export const spendFilter = z.object({
  scope: z.enum(['myself', 'myself_subordinates', 'all']),
  page: z.coerce.number(),
  per_page: z.coerce.number().default(20),
  status: z.string().default(''),
  sort_by: z.enum(['updated_at', 'created_at', 'requested_amount', 'amount']).default('updated_at'),
  order: z.enum(['asc', 'desc']).default('desc'),
  needs_attention: flag.default(false),
  requested_amount_from: amount,
  requested_amount_to: amount,
  employee_ids: texts,
  requester_employee_id: z.coerce.number().optional(),
  date_from: dayText.optional(),
  submitted_at_from: dayText.optional(),
});

/**
 * The type after coercion and defaults: status, for one, is a string even if it wasn't sent.
 */
type Query = z.output<typeof spendFilter>;

/**
 * Dropping empty parts matters for statuses, as splitting an empty text yields one empty entry.
 * Person ids may be repeated, comma-separated or both: '3,4' and '7' become [3, 4, 7].
 */
export const readFilter = (query: Query): Omit<SpendFilter, 'search'> => ({
  scope: query.scope,
  // Several statuses are separated by commas.
  statuses: query.status.split(',').filter(Boolean),
  personIds: query.employee_ids.flatMap((ids) => ids.split(',')).map(Number),
  requesterId: query.requester_employee_id,
  needsAttention: query.needs_attention,
  from: query.requested_amount_from,
  to: query.requested_amount_to,
  createdFrom: query.date_from,
  submittedFrom: query.submitted_at_from,
  sortBy: query.sort_by,
  order: query.order,
});

/**
 * The list argument becomes the key of the items in the reply. Paging comes first, so toRecord
 * runs only for the items of the page.
 */
export function paged<Item>(
  list: string,
  all: Item[],
  { page, per_page }: Pick<Query, 'page' | 'per_page'>,
  toRecord: (item: Item) => object,
) {
  const { items, pagination } = paginate(all, { page, rpp: per_page });
  return { [list]: items.map(toRecord), pagination: { next_page: pagination.next_page } };
}
