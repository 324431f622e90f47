/*
 * Draws the inside of a button: a spinner or leading icon, the text, the children and a trailing
 * icon, in that order. The parent passes the theme variant and the press state, from which the
 * style key and so the colours are derived. The result is a fragment, so the parent's own row
 * styles lay out the parts and set the gap between them.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { GeneralIcon } from '../Icon/GeneralIcon';
import { getReadableDisabled } from '../styles/getReadableDisabled';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { Typography, type TypographyProps } from '../Typography/Typography';
import {
  type ButtonSize,
  type ButtonThemeVariant,
  getButtonTextVariant,
  getButtonThemedStyleKey,
} from './buttonVariants';
import { useButtonThemedStyles } from './useButtonThemedStyles';

export type ButtonContentProps = {
  text?: string;
  textProps?: TypographyProps;
  /** Members of `IconEnum`, or SVG documents as text. */
  iconLeading?: string;
  iconTrailing?: string;
  flipIconLeadingForRTL?: boolean;
  flipIconTrailingForRTL?: boolean;
  loading?: boolean;
};

type Props = ButtonContentProps & {
  /**
   * Already joined with the appearance, for example 'primaryDanger'.
   */
  variant: ButtonThemeVariant;
  size: ButtonSize;
  disabled?: boolean | null;
  pressed: boolean;
  children?: ReactNode;
};

export function ButtonContent({
  text,
  textProps,
  iconLeading,
  iconTrailing,
  flipIconLeadingForRTL,
  flipIconTrailingForRTL,
  loading,
  variant,
  size,
  disabled,
  pressed,
  children,
}: Props) {
  const { themedStyles, tokens } = useButtonThemedStyles();
  const key = getButtonThemedStyleKey(variant, disabled, pressed);
  // When disabled, the icons, the spinner and the text all take the one readable colour instead of
  // the theme's colours for the key.
  const iconColor = disabled ? getReadableDisabled(tokens) : themedStyles[`${key}Icon`];
  const textColor = disabled ? iconColor : themedStyles[`${key}Text`];
  // The icon style carries its size as `fontSize`. The spinner takes the same number, so it is as
  // large as the icon it stands in for.
  const iconSize = themedStyles[`${size}Icon`];
  // Size and colour both arrive through `style`, so the props of `GeneralIcon` for them are passed
  // as null.
  const getIcon = (icon: string, flipForRTL?: boolean) => (
    <GeneralIcon
      icon={icon}
      size={null}
      appearance={null}
      flipForRTL={flipForRTL}
      style={[iconColor, iconSize]}
    />
  );
  // While loading, both icons disappear and the spinner stands at the start, even if there was
  // only a trailing icon. `textProps` can replace the text variant and alignment, but its style is
  // added to the array, so the colour stays unless that style sets one.
  return (
    <>
      {loading && <ActivityIndicator size={iconSize?.fontSize} color={iconColor.color} />}
      {!loading && iconLeading && getIcon(iconLeading, flipIconLeadingForRTL)}
      {text && (
        <Typography
          variant={getButtonTextVariant(size)}
          align="center"
          {...textProps}
          style={[layoutSharedStyles.flexShrink, textColor, textProps?.style]}
        >
          {text}
        </Typography>
      )}
      {children}
      {!loading && iconTrailing && getIcon(iconTrailing, flipIconTrailingForRTL)}
    </>
  );
}
