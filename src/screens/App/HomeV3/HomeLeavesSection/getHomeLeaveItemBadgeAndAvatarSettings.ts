import dayjs, { type Dayjs } from 'dayjs';
import { getIsHomeLeaveAnnualBalanceItem, type HomeLeaveItem } from './HomeLeaveItem';

const QUIET = { avatarColor: 'grey', badgeVariant: 'secondary', badgeAppearance: 'info' } as const;
const AWAY = {
  avatarColor: 'green',
  badgeVariant: 'secondary',
  badgeAppearance: 'success',
} as const;
const COMING = { avatarColor: 'blue', badgeVariant: 'primary', badgeAppearance: 'info' } as const;

/**
 * The colours of a card. A leave that has ended but whose return isn't confirmed has the same
 * neutral colours as the balance.
 */
export function getHomeLeaveItemBadgeAndAvatarSettings(item: HomeLeaveItem, today: Dayjs) {
  if (getIsHomeLeaveAnnualBalanceItem(item)) return QUIET;
  if (item.type === 'team-request-running') return AWAY;
  if (item.type !== 'running') return COMING;
  return dayjs(item.end_date).isBefore(today) ? QUIET : AWAY;
}
