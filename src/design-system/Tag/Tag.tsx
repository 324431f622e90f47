/*
 * Draws a pressable tag with an optional avatar or icon, a text, a count and a close button. The
 * look is chosen by a key made from variant, state and selection; the same key with `Text` or
 * `Icon` appended finds the matching colours in the themed styles. The tag keeps no state of its
 * own: the caller passes `selected` and reacts to `onPress` and `onClose`.
 */
import { type PressableProps, View } from 'react-native';
import { t } from '@/i18n/i18n';
import { Pressable } from '@/platform/pressable';
import { Avatar, type AvatarProps } from '../Avatar/Avatar';
import { Button } from '../Button/Button';
import { GeneralIcon } from '../Icon/GeneralIcon';
import { IconEnum } from '../Icon/IconEnum';
import { getReadableDisabled } from '../styles/getReadableDisabled';
import { Typography } from '../Typography/Typography';
import { HIT_SLOP } from '../utils/constants';
import { getAriaState } from '../utils/getAriaState';
import { getTagState, getTagStyleKey, type TagVariant } from './tagStyleKey';
import { useTagThemedStyles } from './useTagThemedStyles';

/**
 * `children` is left out because the tag builds its own content. Other `Pressable` props are
 * passed on.
 */
export type TagProps = Omit<PressableProps, 'children'> & {
  text?: string;
  /**
   * Zero is shown too; the count is left out only when it is undefined.
   */
  count?: number;
  /** Shown only while the tag is selected. */
  closeButton?: boolean;
  /**
   * Takes precedence over `leadingIcon`. Its `size` is overridden with "s".
   */
  leadingAvatar?: AvatarProps;
  /** A member of `IconEnum`, or an SVG document as text. */
  leadingIcon?: string;
  selected?: boolean;
  variant?: TagVariant;
  /**
   * Called when the close button is pressed. The tag doesn't hide itself, so the caller has to
   * remove or deselect it.
   */
  onClose?: () => void;
};

export function Tag({
  text,
  count,
  closeButton = true,
  leadingAvatar,
  leadingIcon,
  disabled: isDisabled,
  selected = false,
  variant = 'outlined',
  onClose,
  accessibilityLabel,
  style,
  ...others
}: TagProps) {
  const { themedStyles, tokens } = useTagThemedStyles();
  const disabled = Boolean(isDisabled);
  // False while the tag is enabled, which a style array ignores. It stands last in the arrays
  // below, so that what it sets wins over the colours of the key.
  const readable = disabled && getReadableDisabled(tokens);
  const state = { disabled, selected };
  const name = selected ? 'screen_reader.tag_selected' : 'screen_reader.tag_text';
  // Without a text the label is the general one, even when selected; `accessibilityState` still
  // tells the selection.
  const label = t(text ? name : 'screen_reader.tag', { text });
  // A pressed, selected, outlined tag gives `outlinedPressedSelected`. It is a function because
  // `pressed` is known only inside the callbacks of `Pressable`.
  const getKey = (pressed: boolean) =>
    getTagStyleKey(variant, getTagState(disabled, pressed), selected);
  // The order of the props matters: `others` may replace the hit slop and the role, but not the
  // disabled state, the label or the accessibility state, which follow it. The caller's `style`
  // comes last and so can override the tag's own.
  return (
    <Pressable
      accessible
      accessibilityRole="button"
      hitSlop={HIT_SLOP}
      {...others}
      {...getAriaState(state)}
      disabled={disabled}
      accessibilityLabel={accessibilityLabel || label}
      accessibilityState={state}
      style={(press) => [
        themedStyles.container,
        themedStyles[getKey(press.pressed)],
        typeof style === 'function' ? style(press) : style,
      ]}
    >
      {({ pressed }) => (
        <>
          {leadingAvatar && <Avatar {...leadingAvatar} size="s" />}
          {!leadingAvatar && leadingIcon && (
            <GeneralIcon
              icon={leadingIcon}
              size={null}
              appearance={null}
              style={[themedStyles.leadingIcon, themedStyles[`${getKey(pressed)}Icon`], readable]}
            />
          )}
          {(text || count !== undefined) && (
            <View style={themedStyles.middle}>
              {text && (
                <Typography
                  variant="labelSmall"
                  numberOfLines={1}
                  style={[themedStyles[`${getKey(pressed)}Text`], readable]}
                >
                  {text}
                </Typography>
              )}
              {count !== undefined && <TagCount count={count} disabled={disabled} />}
            </View>
          )}
          {selected && closeButton && (
            <Button
              variant="tertiary"
              size="xs"
              iconTrailing={IconEnum.Xmark}
              disabled={disabled}
              accessibilityLabel={t('screen_reader.close_tag')}
              onPress={onClose}
            />
          )}
        </>
      )}
    </Pressable>
  );
}

function TagCount({ count, disabled }: { count: number; disabled: boolean }) {
  const { themedStyles, tokens } = useTagThemedStyles();
  // The disabled style replaces just the two colours, so the badge keeps its size.
  return (
    <View style={[themedStyles.countContainer, disabled && themedStyles.countContainerDisabled]}>
      <Typography
        variant="labelSmall"
        align="center"
        numberOfLines={1}
        style={[themedStyles.countText, disabled && getReadableDisabled(tokens)]}
      >
        {count}
      </Typography>
    </View>
  );
}
