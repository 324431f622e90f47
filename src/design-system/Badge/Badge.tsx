/*
 * Draws a badge, either as a plain dot or as a row of leading content, icon and text. Variant and
 * appearance are combined into one theme name, which picks the colors of the surface, icon and
 * text, while the size picks the dimensions. The text to show also serves to make the screen
 * reader label, unless the caller gives one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { t } from '@/i18n/i18n';
import { Icon } from '../Icon/Icon';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { Typography } from '../Typography/Typography';
import {
  type BadgeAppearance,
  type BadgeText,
  type BadgeVariant,
  getBadgeAccessibilityLabel,
  getBadgeText,
  getBadgeThemeVariant,
} from './badgeText';
import { BADGE_DEFAULT_SIZE, type BadgeSize, useBadgeThemedStyles } from './useBadgeThemedStyles';

export type BadgeProps = Omit<ViewProps, 'children'> & {
  variant?: BadgeVariant;
  appearance?: BadgeAppearance;
  size?: BadgeSize;
  text?: BadgeText;
  /** Larger numbers are shown as this one with a "+". */
  overflowCount?: number;
  /** Shows only a dot, without text and icon. */
  dot?: boolean;
  iconLeading?: string;
  /** With any number but 1, the badge's height follows its text. 0 means no limit. */
  numberOfLines?: number;
  childrenLeading?: ReactNode;
};

export function Badge({
  variant = 'primary',
  appearance = 'info',
  size = BADGE_DEFAULT_SIZE,
  text,
  overflowCount = 99,
  dot = false,
  iconLeading,
  numberOfLines = 1,
  childrenLeading,
  accessibilityLabel,
  style,
  ...others
}: BadgeProps) {
  const { themedStyles } = useBadgeThemedStyles();
  const theme = getBadgeThemeVariant(variant, appearance);
  // Only a label from the caller makes the badge a stop of its own for screen readers. An
  // `accessible` prop among `others` still wins, because it is spread later.
  const isAccessible = Boolean(accessibilityLabel);

  // The dot is returned before the text is worked out, so `overflowCount`, `numberOfLines` and
  // `childrenLeading` have no effect on it either.
  if (dot) {
    return (
      <View
        accessible={isAccessible}
        {...others}
        accessibilityLabel={accessibilityLabel || t('screen_reader.badge_dot')}
        style={[themedStyles[theme], themedStyles[`${size}Dot`], style]}
      />
    );
  }

  // An empty label leaves the text out, so a badge can consist of an icon alone.
  const label = getBadgeText(text, overflowCount);
  // The order of the styles matters: `high` has to follow the size style to replace its height and
  // radius, and the caller's style comes last, so it can change anything before it.
  return (
    <View
      accessible={isAccessible}
      {...others}
      accessibilityLabel={accessibilityLabel || getBadgeAccessibilityLabel(label)}
      style={[
        layoutSharedStyles.rowFullCenter,
        themedStyles[theme],
        themedStyles[size],
        numberOfLines !== 1 && styles.high,
        style,
      ]}
    >
      {childrenLeading}
      {iconLeading ? (
        <Icon
          icon={iconLeading}
          style={[themedStyles[`${theme}Icon`], themedStyles[`${size}Icon`]]}
        />
      ) : null}
      {label ? (
        <Typography
          variant="labelSmall"
          numberOfLines={numberOfLines}
          style={[layoutSharedStyles.flexShrink, themedStyles[`${theme}Text`]]}
        >
          {label}
        </Typography>
      ) : null}
    </View>
  );
}

/**
 * Shrinking and the maximum width keep a long text inside the parent, where it wraps, and the
 * automatic height then grows with the lines.
 */
const styles = StyleSheet.create({
  // The radius for a single line. Fully rounded ends would cut into the text of several lines.
  high: {
    flexShrink: 1,
    maxWidth: '100%',
    height: 'auto',
    paddingVertical: 2,
    borderRadius: 12,
  },
});
