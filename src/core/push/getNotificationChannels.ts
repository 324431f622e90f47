/**
 * Builds the names of the push topics for one employee from ids that may be missing, and tells
 * from a list of roles whether somebody is an administrator. Missing parts become "null", so the
 * number of topics doesn't depend on them.
 */
type Value = number | string | null | undefined;

export const isAdmin = (roles: unknown): boolean =>
  Array.isArray(roles) &&
  roles.some((role) => typeof role === 'string' && role.toLowerCase() === 'admin');

/** The service builds the same topic names and writes "null" for a missing value. */
const orNull = (value: Value) => value || 'null';

/** The push topics of one employee. */
export function getNotificationChannels(
  prefix: string | null | undefined,
  employeeId: Value,
  slug: Value,
  employeeCode: Value,
  jobTitleId: Value,
  entityId: Value,
  isMultiEntityEnabled = false,
  isAdministrator = false,
): string[] {
  const company = orNull(slug);
  // Compared with null and undefined because entity 0 counts, whereas `orNull` would turn 0 into
  // "null".
  const hasEntity = isMultiEntityEnabled && entityId !== null && entityId !== undefined;
  const names = [
    `${orNull(employeeId)}_employee`,
    `${orNull(jobTitleId)}_role`,
    `announcements_${company}${hasEntity ? `_entity_${entityId}` : ''}`,
    `${company}_code_${orNull(employeeCode)}`,
    `announcements_${orNull(employeeId)}`,
    'global_announcements',
    ...(isAdministrator ? ['admins'] : []),
  ];
  return names.map((name) => `${prefix ?? ''}kelvo_${name}`);
}
