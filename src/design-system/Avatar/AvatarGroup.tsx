/*
 * Shows a row of overlapping avatars, followed by a counter when there are more items than the
 * maximum. With 12 items at size `m`, whose maximum is 8, it draws 8 avatars and a counter for the
 * other 4. The size sets the overlap, the shape of the counter and the default maximum.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n/i18n';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import { Typography } from '../Typography/Typography';
import { isRTL } from '../utils/constants';
import { Avatar, type AvatarProps } from './Avatar';
import {
  type AvatarSize,
  getAvatarGroupMaximum,
  getAvatarInitialsTextVariant,
} from './useAvatarThemedStyles';

export type AvatarGroupProps = {
  items: readonly { item: AvatarProps }[];
  size?: AvatarSize;
  /** Maximum number of avatars. The rest is shown as a number. */
  maxCount?: number;
};

/**
 * The size is part of the name because the sheet built here differs from size to size.
 */
const useAvatarGroupStyles = (size: AvatarSize) =>
  useBaseThemedStyles(`DS-AvatarGroup:${size}`, ({ colors, dimensions }) => {
    const { count, ...groups } = dimensions.comp.avatarGroup;
    const { widthMin, height, borderRadius, borderWidth, strokeStyle, spacingH } = count[size];
    // The gap token becomes a negative margin whatever its sign: 8 and -8 both give -8, which
    // pulls an avatar over the one before it.
    return StyleSheet.create({
      next: { marginStart: -Math.abs(Number(groups[size].gap)) },
      count: {
        minWidth: widthMin,
        height,
        borderRadius,
        borderWidth,
        borderStyle: strokeStyle,
        paddingHorizontal: spacingH,
        borderColor: colors.comp.avatarGroup.count.border.default,
        backgroundColor: colors.comp.avatarGroup.count.bg.default,
        alignItems: 'center',
        justifyContent: 'center',
      },
    });
  });

/**
 * The key includes the image and the name, so another person at the same position gets a new
 * avatar rather than the old one's failed-load state. The position, added where the key is used,
 * keeps two equal items apart.
 */
const getKey = ({ source, name }: AvatarProps) => JSON.stringify([source, name]);

/**
 * An item's own `size` wins over the group's for that avatar, while the overlap and the counter
 * still follow the group.
 */
export function AvatarGroup({
  items,
  size = 'm',
  maxCount = getAvatarGroupMaximum(size),
}: AvatarGroupProps) {
  const { themedStyles } = useAvatarGroupStyles(size);
  const shown = items.slice(0, maxCount);
  // 0 when all items fit, and then there is no counter. With a `maxCount` of 0 the counter stands
  // alone and gets no negative margin.
  const rest = items.length - shown.length;
  return (
    <View style={[layoutSharedStyles.rowCenter, layoutSharedStyles.selfStart]}>
      {shown.map(({ item }, position) => (
        <View key={`${position}${getKey(item)}`} style={position > 0 && themedStyles.next}>
          <Avatar size={size} {...item} />
        </View>
      ))}
      {rest > 0 && (
        <View
          accessible
          accessibilityLabel={t('screen_reader.more_avatars', { number: rest })}
          style={[themedStyles.count, shown.length > 0 && themedStyles.next]}
        >
          <Typography variant={getAvatarInitialsTextVariant(size)} align="center" numberOfLines={1}>
            {isRTL ? `${rest}+` : `+${rest}`}
          </Typography>
        </View>
      )}
    </View>
  );
}
