/*
 * Draws the pressable row that opens and closes one accordion item. It reads the size, a disabled
 * flag and the toggle from the accordion's context, and the name and open state from the item's
 * context, so it has to be rendered inside both. A press runs the caller's handler and then asks
 * the accordion to toggle. The new open state comes back through the item's context and turns the
 * chevron.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { t } from '@/i18n/i18n';
import { motion } from '@/platform/motion';
import { Icon } from '../Icon/Icon';
import { IconEnum } from '../Icon/IconEnum';
import { easeTransition } from '../styles/easeTransition';
import { getReadableDisabled } from '../styles/getReadableDisabled';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { Typography } from '../Typography/Typography';
import { getDirectedValue } from '../utils/constants';
import { getAriaState } from '../utils/getAriaState';
import { useAccordionContext, useAccordionItemContext } from './AccordionContext';
import { ACCORDION_TEXT_VARIANTS } from './accordionOptions';
import { useAccordionThemedStyles } from './useAccordionThemedStyles';

type PressState = { pressed: boolean };
type Part = 'TriggerIcon' | 'TextTitle' | 'TextDescription' | 'Bg';

/**
 * `children` and `style` keep the function form of `Pressable`, but the children land in the text
 * column, below the title and description, instead of replacing the whole row.
 */
type Props = Omit<PressableProps, 'children' | 'style' | 'disabled'> & {
  title?: string;
  description?: string;
  leadingSlot?: ReactNode;
  trailingSlot?: ReactNode;
  disabled?: boolean;
  children?: ReactNode | ((state: PressState) => ReactNode);
  style?: StyleProp<ViewStyle> | ((state: PressState) => StyleProp<ViewStyle>);
};

export const transition = easeTransition(300, 'transform');

export function AccordionHeader({
  title,
  description,
  leadingSlot,
  trailingSlot,
  disabled: isOwnDisabled,
  children,
  onPress,
  style,
  ...others
}: Props) {
  const { themedStyles, tokens } = useAccordionThemedStyles();
  const accordion = useAccordionContext();
  const item = useAccordionItemContext();
  const { size } = accordion;
  // A size that isn't in the table at run time gets the texts of `m`.
  const variants = ACCORDION_TEXT_VARIANTS[size] ?? ACCORDION_TEXT_VARIANTS.m;
  // Any of the three levels can disable the header. `disabled={false}` here doesn't enable it
  // again inside a disabled item or accordion.
  const disabled = Boolean(isOwnDisabled || accordion.disabled || item.disabled);
  const turn = item.isOpen ? getDirectedValue(-180) : 0;

  // Later styles win, so the order matters: disabled colors cover pressed ones, and the readable
  // disabled style covers both. The background is left out of that last step, which is for the
  // texts and the icon.
  const getColors = (part: Part, pressed: boolean): StyleProp<TextStyle> => [
    themedStyles[`header${part}`],
    pressed && themedStyles[`header${part}Pressed`],
    disabled && themedStyles[`header${part}Disabled`],
    disabled && part !== 'Bg' && getReadableDisabled(tokens),
  ];

  // The position of `others` decides what a caller may replace: the label and `cancelable` come
  // before it, while the aria state, `disabled`, `onPress` and `style` come after it and stay
  // under this component's control.
  return (
    <Pressable
      role="button"
      // The texts in the header serve as the label. Only a header without any needs this one.
      accessibilityLabel={title || children ? undefined : t('screen_reader.accordion_item')}
      cancelable={false}
      {...others}
      {...getAriaState({ disabled, expanded: item.isOpen })}
      disabled={disabled}
      onPress={(event) => {
        // The caller's handler runs first, but its result isn't looked at, so it can't cancel the
        // toggle by returning a value.
        onPress?.(event);
        accordion.toggleItemOpen(item.value);
      }}
      style={({ pressed }) => [
        layoutSharedStyles.rowCenter,
        themedStyles[`${size}HeaderContainer`],
        getColors('Bg', pressed),
        typeof style === 'function' ? style({ pressed }) : style,
      ]}
    >
      {({ pressed }) => (
        <>
          <motion.View style={[transition, { transform: [{ rotate: `${turn}deg` }] }]}>
            <Icon
              icon={IconEnum.ChevronDown}
              size={null}
              appearance={null}
              style={[themedStyles[`${size}HeaderIcon`], getColors('TriggerIcon', pressed)]}
            />
          </motion.View>
          {leadingSlot}
          <View style={[layoutSharedStyles.flex, themedStyles[`${size}HeaderContent`]]}>
            {title ? (
              <Typography
                variant={variants.title}
                numberOfLines={2}
                style={getColors('TextTitle', pressed)}
              >
                {title}
              </Typography>
            ) : null}
            {description ? (
              <Typography
                variant={variants.description}
                numberOfLines={1}
                style={getColors('TextDescription', pressed)}
              >
                {description}
              </Typography>
            ) : null}
            {typeof children === 'function' ? children({ pressed }) : children}
          </View>
          {trailingSlot}
        </>
      )}
    </Pressable>
  );
}
