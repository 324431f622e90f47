/** In ms. A request that was loaded so recently counts as current. */
export const RECENT = 30_000;

/**
 * What others say about a request doesn't change it. Neither do reminders to its approvers, which
 * `notifications` and `can_notify` tell of, nor another look at a sick leave's report.
 */
const REMARKS = new Set([
  'comments',
  'display_time',
  'notifications',
  'can_notify',
  'updated_at',
  'checked_at',
]);

/**
 * Leaves out addresses of files, which may be signed anew for each response. The service doesn't
 * promise any order of entries and members, so they are sorted.
 */
const print = (record: unknown, others?: RegExp): string | undefined =>
  JSON.stringify(record, (name, value) => {
    if (REMARKS.has(name) || others?.test(name) || /^https?:/.test(String(value))) return undefined;
    if (Array.isArray(value)) return value.map((entry) => print(entry, others)).sort();
    return value && typeof value === 'object'
      ? Object.fromEntries(Object.entries(value).sort(([one], [other]) => (one < other ? -1 : 1)))
      : value;
  });

/** Whether two responses about one request say the same, apart from members named like `others`. */
export const isSameRecord = (left: unknown, right: unknown, others?: RegExp): boolean =>
  print(left, others) === print(right, others);

/**
 * Whether `record` has all values of `part`, which is another response about the same request with
 * fewer members. Missing members count as `null`.
 */
export function includesRecord(record: unknown, part: unknown): boolean {
  if (!part || typeof part !== 'object') return (record ?? null) === (part ?? null);
  if (!record || typeof record !== 'object') return false;
  if (Array.isArray(part) && part.length !== (record as unknown[]).length) return false;
  const members = record as Record<string, unknown>;
  return Object.entries(part).every(
    ([name, value]) => REMARKS.has(name) || includesRecord(members[name], value),
  );
}
