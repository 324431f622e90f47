/*
 * Draws the inside of a toast: icon, title, description, actions and close button, coloured by its
 * appearance. It has no timer and no state; closing and pressing are reported through `onClose`
 * and `onPress`. Whether `onPress` is given decides if the whole toast is a button or a plain
 * alert.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { t } from '@/i18n/i18n';
import { Button } from '../Button/Button';
import { GeneralIcon } from '../Icon/GeneralIcon';
import { IconEnum } from '../Icon/IconEnum';
import { Typography } from '../Typography/Typography';
import { capitalize } from '../utils/values';
import { type ToastAppearance, useToastThemedStyles } from './useToastThemedStyles';

/**
 * The `Record` type makes the compiler demand an icon for each appearance. A toast's own `icon`
 * takes precedence.
 */
export const TOAST_APPEARANCE_ICON_RECORD: Record<ToastAppearance, string> = {
  info: IconEnum.CircleInfoSolid,
  success: IconEnum.CircleCheckSolid,
  warning: IconEnum.TriangleExclamationSolid,
  danger: IconEnum.CircleExclamationSolid,
};

export type ToastContentProps = {
  title?: string;
  description?: string;
  appearance?: ToastAppearance;
  /**
   * Placed after `actionSecondary` when both are given.
   */
  actionPrimary?: ReactNode;
  actionSecondary?: ReactNode;
  closeButton?: boolean;
  /** A member of `IconEnum`, or an SVG document as text. */
  icon?: string;
  /**
   * Called by the close button only, not by a press on the rest of the toast.
   */
  onClose?: () => void;
  onPress?: () => void;
};

export function ToastContent({
  title,
  description,
  appearance = 'info',
  actionPrimary,
  actionSecondary,
  closeButton = true,
  icon,
  onClose,
  onPress,
}: ToastContentProps) {
  const { themedStyles } = useToastThemedStyles();
  // Part of the style names: `danger` becomes `Danger`, which gives `leadingIconDanger`,
  // `titleDanger` and `descriptionDanger`. The container's style uses the appearance as it is.
  const name = capitalize(appearance);
  const style = [themedStyles.container, themedStyles[appearance]];
  // Built once, so that both wrappers below show the same content.
  const content = (
    <>
      <GeneralIcon
        icon={icon ?? TOAST_APPEARANCE_ICON_RECORD[appearance]}
        size={null}
        appearance={null}
        style={themedStyles[`leadingIcon${name}`]}
      />
      <View style={themedStyles.middle}>
        <View style={themedStyles.middleText}>
          {title && (
            <Typography variant="titleMedium" style={themedStyles[`title${name}`]}>
              {title}
            </Typography>
          )}
          {description && (
            <Typography variant="bodyMedium" style={themedStyles[`description${name}`]}>
              {description}
            </Typography>
          )}
        </View>
        {(actionPrimary || actionSecondary) && (
          <View style={themedStyles.middleActions}>
            {actionSecondary}
            {actionPrimary}
          </View>
        )}
      </View>
      {closeButton && (
        <Button
          variant="tertiary"
          size="xs"
          iconLeading={IconEnum.Xmark}
          accessibilityLabel={t('screen_reader.close_toast')}
          onPress={onClose}
        />
      )}
    </>
  );
  // Without a handler the toast must not be announced as a button, so it gets the role of an
  // alert. `ToastItem` passes a handler if the toast has its own or closes on a press.
  if (!onPress) {
    return (
      <View accessibilityRole="alert" accessibilityLiveRegion="polite" style={style}>
        {content}
      </View>
    );
  }
  // The role is now `button`, so the live region is what still has the toast announced when it
  // appears.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLiveRegion="polite"
      onPress={onPress}
      style={style}
    >
      {content}
    </Pressable>
  );
}
