/*
 * Draws the still shapes that lie on a pulsing placeholder. The text variant only turns its hints
 * into sizes and hands them as `style` to the plain one, which adds the background and the corner.
 * Neither uses the shared pulse, so they don't count as running placeholders.
 */
import { View, type ViewProps } from 'react-native';
import type { IconSize } from '../Icon/useIconThemedStyles';
import type { TypographyVariant } from '../Typography/useTypographyVariantStyles';
import {
  type CornerSize,
  type SkeletonWidth,
  skeletonSharedStyles,
  useSkeletonThemedStyles,
  useSysDimensionStyles,
  useTextHeightStyles,
} from './skeletonStyles';

type DummyViewProps = ViewProps & { borderRadius?: CornerSize | null | '' };

/**
 * The default corner applies only when the property is undefined; null or an empty string turns
 * the corner off.
 */
export function SkeletonDummyView({ borderRadius = 'm', style, ...others }: DummyViewProps) {
  const { dummyBG } = useSkeletonThemedStyles().themedStyles;
  const dimensions = useSysDimensionStyles().themedStyles;
  return (
    <View
      {...others}
      style={[dummyBG, borderRadius && dimensions[`corner-${borderRadius}`], style]}
    />
  );
}

type DummyTextViewProps = DummyViewProps & {
  iconSize?: IconSize | null;
  typographyVariant?: TypographyVariant | null;
  width?: SkeletonWidth | null;
};

/**
 * `borderRadius` travels along in `others`, so the default corner applies here too.
 */
export function SkeletonDummyTextView({
  iconSize,
  typographyVariant,
  width,
  style,
  ...others
}: DummyTextViewProps) {
  const dimensions = useSysDimensionStyles().themedStyles;
  const heights = useTextHeightStyles().themedStyles;
  return (
    <SkeletonDummyView
      {...others}
      style={[
        iconSize && dimensions[`icon-${iconSize}`],
        typographyVariant && heights[typographyVariant],
        width && skeletonSharedStyles[`width-${width}`],
        style,
      ]}
    />
  );
}
