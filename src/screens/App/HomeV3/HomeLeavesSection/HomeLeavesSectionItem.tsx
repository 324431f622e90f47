/*
 * Draws one leave card. A leave gets a header with a date text and a status badge above a row with
 * avatar and texts; the annual balance gets just that row, with a chevron at its end. The kind of
 * item decides which lines appear, and the helpers for texts, colours and the press make the same
 * distinction. Today's date is read once per card and handed to the helpers, so that the badge
 * colour and the header text are judged against the same day.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { homeSharedStyles } from '@/components/lists/Carousel/homeSharedStyles';
import { useTodayDate } from '@/core/clock/todayDateClock';
import { DEFAULT_AVATAR_IMAGE } from '@/core/config/BuildConfig';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Badge } from '@/design-system/Badge/Badge';
import { Card } from '@/design-system/Card/Card';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getHomeLeaveItemFormattedDateString } from '@/utils/dateRanges';
import { keepTogether } from '@/utils/keepTogether';
import { roundDays } from '@/utils/roundDays';
import { getHomeLeaveItemBadgeAndAvatarSettings } from './getHomeLeaveItemBadgeAndAvatarSettings';
import {
  getIsHomeLeaveAnnualBalanceItem,
  getIsHomeLeaveTeamItem,
  type HomeLeaveItem,
} from './HomeLeaveItem';
import {
  getHomeLeavesSectionItemDescription,
  getHomeLeavesSectionItemHeaderDateString,
  getHomeLeavesSectionItemStatus,
  getHomeLeavesSectionItemTitle,
} from './homeLeaveTexts';
import { useLeaveTextRoom } from './useLeaveTextRoom';
import { useOpenHomeLeaveItem } from './useOpenHomeLeaveItem';

type Props = { item: HomeLeaveItem; containerStyle?: StyleProp<ViewStyle> };

export function HomeLeavesSectionItem({ item, containerStyle }: Props) {
  const { t } = useTranslation();
  const today = useTodayDate();
  const open = useOpenHomeLeaveItem();
  // For the balance only the avatar colour matters, because that card has no badge.
  const { avatarColor, badgeAppearance, badgeVariant } = getHomeLeaveItemBadgeAndAvatarSettings(
    item,
    today,
  );
  const isBalance = getIsHomeLeaveAnnualBalanceItem(item);
  // Team cards reserve room for two lines below the title, the name and the dates. The balance has
  // a second line too but reserves one, as it goes without the header.
  const textRoom = useLeaveTextRoom(getIsHomeLeaveTeamItem(item));
  // For an own leave the description is already the range of dates, so only team cards, whose
  // description is a name, need the dates in a line of their own.
  return (
    <Card
      interactive
      onPress={() => open(item)}
      style={containerStyle}
      contentWrapperStyle={styles.content}
    >
      {isBalance ? null : (
        <View style={[styles.row, styles.header]}>
          <Typography
            variant="bodySmall"
            appearance="tertiary"
            numberOfLines={1}
            style={styles.date}
          >
            {getHomeLeavesSectionItemHeaderDateString(item, today, t)}
          </Typography>
          <Badge
            variant={badgeVariant}
            appearance={badgeAppearance}
            text={getHomeLeavesSectionItemStatus(item, t)}
            style={[homeSharedStyles.badge, styles.badge]}
          />
        </View>
      )}
      <View style={styles.row}>
        <LeaveAvatar item={item} color={avatarColor} />
        <View style={textRoom}>
          <Typography variant="titleSmall" appearance="secondary" numberOfLines={2}>
            {keepTogether(getHomeLeavesSectionItemTitle(item, t))}
          </Typography>
          <Typography appearance="tertiary" numberOfLines={1}>
            {getHomeLeavesSectionItemDescription(item, t)}
          </Typography>
          {getIsHomeLeaveTeamItem(item) ? (
            <Typography appearance="tertiary" numberOfLines={2}>
              {getHomeLeaveItemFormattedDateString(
                item.request?.from ?? '',
                item.request?.to ?? '',
              )}
            </Typography>
          ) : null}
          {isBalance ? (
            <Typography appearance="tertiary" numberOfLines={2}>
              {keepTogether(
                `${t('used_leaves_this_year')}: ${t('label.count_of_days', { count: roundDays(item.used) })}`,
              )}
            </Typography>
          ) : null}
        </View>
        {isBalance ? <Icon icon={IconEnum.ChevronRight} size={4} flipForRTL /> : null}
      </View>
    </Card>
  );
}

type AvatarProps = { item: HomeLeaveItem; color: 'grey' | 'green' | 'blue' };

/**
 * Own leaves and the balance share the umbrella icon. Only team cards show a person, as a photo or
 * as initials.
 */
function LeaveAvatar({ item, color }: AvatarProps) {
  if (!getIsHomeLeaveTeamItem(item)) {
    return <Avatar variant="icon" icon={IconEnum.UmbrellaBeach} color={color} size="l" />;
  }
  // A team request can come without an employee; the empty object keeps the destructuring from
  // throwing.
  const { avatar } = item.employee ?? {};
  // An avatar that ends with the name of the default image counts as no photo, so that the card
  // shows initials and not the same generic picture for several people. Only the end is compared,
  // because the path before it can vary. A null, missing or empty avatar gives false as well.
  const hasPhoto = Boolean(avatar) && !avatar?.endsWith(DEFAULT_AVATAR_IMAGE);
  // The description of a team item is the person's name, so the initials belong to the name
  // written on the card. No translate function is passed, because that branch translates nothing.
  return (
    <Avatar
      variant={hasPhoto ? 'image' : 'initials'}
      source={avatar}
      name={getHomeLeavesSectionItemDescription(item)}
      color={color}
      size="l"
    />
  );
}

/**
 * The content grows to the full height of the card and is centred in it, which keeps the balance
 * in the middle although it has no header.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // A long status wraps to a line of its own, so that the date isn't cut off.
  header: { flexWrap: 'wrap', rowGap: 4 },
  date: { flexGrow: 1 },
  // Aligned to the end of its line, as in all cards.
  badge: { flexShrink: 1, marginStart: 'auto' },
});
