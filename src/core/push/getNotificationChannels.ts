/** What push topics are made of; the signed-in employee's record has this shape. */
export type PushPerson = {
  id?: number;
  code?: string;
  job_title?: { id?: number } | null;
  organization_entity_id?: number | null;
  organization?: { multi_entity_enabled?: boolean };
  roles_list?: unknown;
};

export const isAdmin = (roles: unknown): boolean =>
  Array.isArray(roles) && roles.some((role) => String(role).toLowerCase() === 'admin');

/** The service sends to these very names, so an absent value is written as it writes it. */
const orNull = (value: number | string | null | undefined) => value || 'null';

export function getNotificationChannels(
  person: PushPerson | null | undefined,
  { prefix = '', slug }: { prefix?: string; slug?: string },
): string[] {
  const { id, code, job_title, organization_entity_id, organization, roles_list } = person ?? {};
  const company = orNull(slug);
  const entity =
    organization?.multi_entity_enabled && typeof organization_entity_id === 'number'
      ? `_entity_${organization_entity_id}`
      : '';
  const names = [
    `${orNull(id)}_employee`,
    `${orNull(job_title?.id)}_role`,
    `announcements_${company}${entity}`,
    `${company}_code_${orNull(code)}`,
    `announcements_${orNull(id)}`,
    'global_announcements',
    ...(isAdmin(roles_list) ? ['admins'] : []),
  ];
  return names.map((name) => `${prefix}kelvo_${name}`);
}
