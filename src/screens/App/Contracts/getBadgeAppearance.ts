/*
 * Picks a badge colour by looking up the status in lower case, so the table's keys must be lower
 * case too. 'Active' gives 'success'; an unknown or missing status gives 'info'.
 */
import type { BadgeProps } from '@/design-system/Badge/Badge';

const APPEARANCES: ReadonlyMap<string, NonNullable<BadgeProps['appearance']>> = new Map([
  ['active', 'success'],
  ['closed', 'success'],
  ['returned', 'success'],
  ['allocated', 'info'],
  ['pending', 'warning'],
  ['inactive', 'danger'],
]);

/** How the status of a contract is coloured. */
export const getBadgeAppearance = (status: string | null | undefined) =>
  APPEARANCES.get(status?.toLowerCase() ?? '') ?? 'info';
