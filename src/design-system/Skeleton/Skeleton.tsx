/*
 * Draws a placeholder from a set of optional hints: corner, text style, icon size and width. Each
 * hint is looked up as a ready-made style and laid over the shared pulse, which needs a
 * `SkeletonProvider` further up, or rendering throws.
 */
import type { ViewProps } from 'react-native';
import { motion } from '@/platform/motion';
import type { IconSize } from '../Icon/useIconThemedStyles';
import type { TypographyVariant } from '../Typography/useTypographyVariantStyles';
import { SkeletonDummyTextView, SkeletonDummyView } from './SkeletonDummies';
import { useSkeletonStyle } from './SkeletonProvider';
import {
  type CornerSize,
  type SkeletonWidth,
  skeletonSharedStyles,
  useSysDimensionStyles,
  useTextHeightStyles,
} from './skeletonStyles';

export type SkeletonProps = ViewProps & {
  /**
   * Null and an empty string are falsy and leave the corner unstyled.
   */
  borderRadius?: CornerSize | null | '';
  typographyVariant?: TypographyVariant | null;
  iconSize?: IconSize | null;
  width?: SkeletonWidth | null;
};

/**
 * A pulsing placeholder. `Skeleton.View` and `Skeleton.TextView` are shapes to lay on it, which
 * don't pulse themselves.
 */
export function Skeleton({
  borderRadius,
  typographyVariant,
  iconSize,
  width,
  style,
  ...others
}: SkeletonProps) {
  const pulse = useSkeletonStyle();
  const dimensions = useSysDimensionStyles().themedStyles;
  const heights = useTextHeightStyles().themedStyles;
  // Later styles win: an icon size overrides the height of a text style, and `width` overrides the
  // icon's width but keeps its height. The caller's `style` has the last word.
  return (
    <motion.View
      {...others}
      style={[
        pulse,
        borderRadius && dimensions[`corner-${borderRadius}`],
        typographyVariant && heights[typographyVariant],
        iconSize && dimensions[`icon-${iconSize}`],
        width && skeletonSharedStyles[`width-${width}`],
        style,
      ]}
    />
  );
}

Skeleton.View = SkeletonDummyView;
Skeleton.TextView = SkeletonDummyTextView;
