/*
 * Draws the pieces an avatar is made of: photo, initials, icon and status dot. They look their
 * styles up in the shared avatar sheet by size, color or status and keep no state. Which pieces
 * appear is decided by the component that renders them.
 */
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { GeneralIcon } from '../Icon/GeneralIcon';
import { Image } from '../Image/Image';
import { Typography } from '../Typography/Typography';
import {
  type AvatarColor,
  type AvatarPresence,
  type AvatarSize,
  getAvatarInitialsTextVariant,
  useAvatarThemedStyles,
} from './useAvatarThemedStyles';

/**
 * Share of the avatar's width that the loader takes: an image 40 wide gets a loader of 24.
 */
const LOADER_SHARE = 0.6;

/**
 * Pairs of letters that are wider than the smallest avatar. They get a smaller font, because a
 * browser ignores `adjustsFontSizeToFit`.
 */
const WIDE_PAIR = /^(?:[MW][DGMNOQVW]|[DGNOQV][MW])$/i;
const styles = StyleSheet.create({ widePair: { fontSize: 9 } });

type ImageProps = {
  source: ImageSourcePropType;
  size: AvatarSize;
  accessibilityLabel: string;
  onError: () => void;
};

/**
 * The width is used in a calculation, so the image styles must hold plain numbers, not
 * percentages.
 */
export function AvatarImage({ size, ...others }: ImageProps) {
  const style = useAvatarThemedStyles().themedStyles[`${size}Image`];
  return (
    <Image {...others} resizeMode="cover" style={style} loaderSize={style.width * LOADER_SHARE} />
  );
}

type InitialsProps = { initials: string; size: AvatarSize; color: AvatarColor };

/**
 * At size `s`, "MO" and "ow" match the pattern and get the smaller font, while "MI" or a single
 * "M" keeps the font of the text variant.
 */
export function AvatarInitials({ initials, size, color }: InitialsProps) {
  const { themedStyles } = useAvatarThemedStyles();
  return (
    <Typography
      variant={getAvatarInitialsTextVariant(size)}
      accessibilityRole="text"
      align="center"
      numberOfLines={1}
      adjustsFontSizeToFit
      style={[
        themedStyles[`${color}Text`],
        size === 's' && WIDE_PAIR.test(initials) && styles.widePair,
      ]}
    >
      {initials}
    </Typography>
  );
}

type IconProps = { icon: string; size: AvatarSize; color: AvatarColor };

/**
 * Color and size both come from the avatar's styles, so the icon gets null for its own two
 * settings.
 */
export function AvatarIcon({ icon, size, color }: IconProps) {
  const { themedStyles } = useAvatarThemedStyles();
  return (
    <GeneralIcon
      icon={icon}
      size={null}
      appearance={null}
      style={[themedStyles[`${color}Icon`], themedStyles[`${size}Icon`]]}
    />
  );
}

/**
 * Dots exist in two sizes only. `getAvatarStatusSize` maps the avatar's size to one of them.
 */
type StatusProps = { status: AvatarPresence; size: 'm' | 's'; style?: StyleProp<ViewStyle> };

export function AvatarStatus({ status, size, style }: StatusProps) {
  const { themedStyles } = useAvatarThemedStyles();
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={status}
      style={[themedStyles[`${size}Status`], themedStyles[`${status}Status`], style]}
    />
  );
}
