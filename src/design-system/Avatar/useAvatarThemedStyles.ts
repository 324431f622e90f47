/*
 * Builds the avatar's style sheet from the design tokens and answers questions about a size from a
 * small table. Sizes, colors and statuses are the keys of the tokens, so the types and the loops
 * follow a new token without a change here. The table doesn't: the compiler asks for a row when a
 * size is added.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { getIconSizeStyle } from '../Icon/getIconSizeStyle';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import type { TypographyVariant } from '../Typography/useTypographyVariantStyles';
import type { BaseTokens } from '../tokens/types';

type Dimensions = BaseTokens['dimensions']['comp']['avatar'];
type Colors = BaseTokens['colors']['comp']['avatar'];
/**
 * The tokens keep `status` next to the sizes, but it describes the dot and isn't an avatar size.
 * The colors have the same exception.
 */
export type AvatarSize = Exclude<keyof Dimensions, 'status'>;
export type AvatarColor = Exclude<keyof Colors, 'status'>;
export type AvatarPresence = keyof Colors['status'];

/**
 * The image styles are typed with plain numbers because the loader's size is calculated from the
 * width.
 */
type Styles = Record<
  | AvatarSize
  | AvatarColor
  | `${keyof Dimensions['status'] | AvatarPresence}Status`
  | 'baseImageVariant',
  ViewStyle
> &
  Record<`${AvatarSize}Image`, { width: number; height: number; borderRadius: number }> &
  Record<`${AvatarSize}Icon` | `${AvatarColor}${'Text' | 'Icon'}`, TextStyle>;

type Box = Dimensions['m'] | Dimensions['status']['m'];

const getBox = ({ height, width, borderRadius, borderWidth, strokeStyle }: Box): ViewStyle => ({
  height,
  width,
  borderRadius,
  borderWidth,
  borderStyle: strokeStyle,
});

/**
 * Size `m` gives the keys `m`, `mImage` and `mIcon`, and color `grey` gives `grey`, `greyText` and
 * `greyIcon`. All of them share one object, so a size and a color must not have the same name: the
 * later loop would replace the style of the earlier one.
 */
function getAvatarThemedStyles({ colors, dimensions }: BaseTokens): Styles {
  const { status: dotSizes, ...sizes } = dimensions.comp.avatar;
  const { status: dotColors, ...families } = colors.comp.avatar;
  // Sets a border color but no background, unlike the color styles, since a photo takes the place
  // of the colored surface.
  const styles: Record<string, object> = {
    baseImageVariant: { borderColor: colors.comp.avatar.grey.border },
  };
  for (const [name, size] of Object.entries(sizes)) {
    const { height, width, borderRadius, iconSize } = size;
    styles[name] = getBox(size);
    // The photo repeats the size and radius of its box but not the border, which would otherwise
    // be drawn twice.
    styles[`${name}Image`] = { height, width, borderRadius };
    styles[`${name}Icon`] = getIconSizeStyle(iconSize);
  }
  for (const [name, { bg, border, text, icon }] of Object.entries(families)) {
    styles[name] = { backgroundColor: bg, borderColor: border };
    styles[`${name}Text`] = { color: text };
    styles[`${name}Icon`] = { color: icon };
  }
  // Dot sizes and dot colors both end in `Status`, as in `mStatus`, so their names have to differ
  // too.
  for (const [name, size] of Object.entries(dotSizes)) styles[`${name}Status`] = getBox(size);
  for (const [name, { bg, border }] of Object.entries(dotColors)) {
    styles[`${name}Status`] = { backgroundColor: bg, borderColor: border };
  }
  // The loops work with plain strings, so the cast is what gives the keys their types. The
  // compiler doesn't check that each one was created.
  return StyleSheet.create(styles) as Styles;
}

export const useAvatarThemedStyles = () => useBaseThemedStyles('Avatar', getAvatarThemedStyles);

/**
 * For each avatar size: text style of the initials, size of the status dot, and maximum number of
 * avatars in a group.
 */
const AVATAR_SIZES: Record<
  AvatarSize,
  { text: TypographyVariant; dot: keyof Dimensions['status'] | null; groupMaximum: number }
> = {
  xxl: { text: 'headlineSmall', dot: 'm', groupMaximum: 5 },
  xl: { text: 'titleLarge', dot: 'm', groupMaximum: 6 },
  l: { text: 'labelLarge', dot: 's', groupMaximum: 7 },
  m: { text: 'labelMedium', dot: 's', groupMaximum: 8 },
  s: { text: 'labelSmall', dot: null, groupMaximum: 10 },
};

export const getAvatarInitialsTextVariant = (size: AvatarSize) => AVATAR_SIZES[size]?.text;
/**
 * Null for `s` means that this size has no dot, even when a status is given.
 */
export const getAvatarStatusSize = (size: AvatarSize) => AVATAR_SIZES[size]?.dot;
export const getAvatarGroupMaximum = (size: AvatarSize) => AVATAR_SIZES[size].groupMaximum;
