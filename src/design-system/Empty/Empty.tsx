/*
 * Stacks an avatar or other media, a title, a description, buttons and a footer from top to
 * bottom. Parts for which nothing is given are left out, except the media, which falls back to the
 * avatar. The buttons are built from the action props unless `contentSlot` takes their place.
 * Whether there is such content or a footer also decides if screen readers meet one element or
 * several.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { t } from '@/i18n/i18n';
import { Avatar, type AvatarProps } from '../Avatar/Avatar';
import { Button } from '../Button/Button';
import { IconEnum } from '../Icon/IconEnum';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { Typography } from '../Typography/Typography';

export type EmptyProps = Omit<ViewProps, 'children'> & {
  title?: string;
  description?: string;
  /**
   * The icon and its colour matter only without a `mediaSlot`.
   */
  avatarIcon?: string;
  avatarColor?: AvatarProps['color'];
  /** Shown instead of the avatar. */
  mediaSlot?: ReactNode;
  /** Shown instead of the buttons. */
  contentSlot?: ReactNode;
  footerSlot?: ReactNode;
  /**
   * The handler decides whether the button exists. A text or an icon without it shows nothing.
   */
  onPrimaryActionPress?: () => void;
  primaryActionText?: string;
  primaryActionIconLeading?: string;
  primaryActionIconTrailing?: string;
  onSecondaryActionPress?: () => void;
  secondaryActionText?: string;
  secondaryActionIconLeading?: string;
  secondaryActionIconTrailing?: string;
};

const { gap8, justifyCenter, mt8, mt16, mt24, row, selfCenter, wrap } = layoutSharedStyles;
const styles = StyleSheet.create({ root: { padding: 40 } });

/** The empty state of a list or screen. */
export function Empty({
  title,
  description,
  avatarIcon = IconEnum.MagnifyingGlass,
  avatarColor,
  mediaSlot,
  contentSlot,
  footerSlot,
  onPrimaryActionPress,
  primaryActionText,
  primaryActionIconLeading,
  primaryActionIconTrailing,
  onSecondaryActionPress,
  secondaryActionText,
  secondaryActionIconLeading,
  secondaryActionIconTrailing,
  style,
  ...others
}: EmptyProps) {
  // Null without a handler, so that no empty row with a margin above it is rendered. With one
  // handler, the row holds that button alone.
  const buttons =
    onPrimaryActionPress || onSecondaryActionPress ? (
      <View style={[row, wrap, justifyCenter, gap8]}>
        {onPrimaryActionPress ? (
          <Button
            text={primaryActionText}
            iconLeading={primaryActionIconLeading}
            iconTrailing={primaryActionIconTrailing}
            onPress={onPrimaryActionPress}
          />
        ) : null}
        {onSecondaryActionPress ? (
          <Button
            variant="secondary"
            text={secondaryActionText}
            iconLeading={secondaryActionIconLeading}
            iconTrailing={secondaryActionIconTrailing}
            onPress={onSecondaryActionPress}
          />
        ) : null}
      </View>
    ) : null;
  // `||` lets any falsy slot, such as the `false` from a condition, fall back to the buttons.
  const content = contentSlot || buttons;

  // With only a title and a description, `accessible` is true and the block is read as one element
  // with the label below. With a primary action it is false, so that the button can be reached on
  // its own. A footer has the same effect, even if it holds only text. `others` follows these
  // props, so a caller can replace them, while `style` is added to the root's padding.
  return (
    <View
      // A single element for screen readers, unless it contains buttons.
      accessible={!content && !footerSlot}
      accessibilityRole="text"
      accessibilityLabel={t('screen_reader.nothing_found')}
      {...others}
      style={[styles.root, style]}
    >
      {mediaSlot || (
        <Avatar
          variant="icon"
          icon={avatarIcon}
          color={avatarColor}
          size="xxl"
          style={selfCenter}
        />
      )}
      {title ? (
        <Typography variant="titleLarge" appearance="stateInfo" align="center" style={mt16}>
          {title}
        </Typography>
      ) : null}
      {description ? (
        <Typography appearance="stateInfo" align="center" style={mt8}>
          {description}
        </Typography>
      ) : null}
      {content ? <View style={mt24}>{content}</View> : null}
      {footerSlot ? <View style={mt24}>{footerSlot}</View> : null}
    </View>
  );
}
