/*
 * Draws the button at one end of a header: an icon and optional text in a row, faded while it is
 * pressed or disabled. `CustomHeader` passes the text as `children` and leaves the order of the
 * two to this component.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { IconCreator } from '@/design-system/images/IconCreator';
import { Pressable } from '@/platform/pressable';

type Props = {
  icon: string;
  iconColor: string;
  iconSize: number;
  isTurned?: boolean;
  /**
   * Reverses the row, so that the icon stands after the text although it is rendered first.
   */
  isIconLast?: boolean;
  isDisabled?: boolean;
  label?: string;
  onPress?: () => void;
  children?: ReactNode;
};

export function HeaderAction({
  icon,
  iconColor,
  iconSize,
  isTurned,
  isIconLast,
  isDisabled,
  label,
  onPress,
  children,
}: Props) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={isDisabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.action,
        isIconLast && styles.reversed,
        (pressed || isDisabled) && styles.faded,
      ]}
    >
      <IconCreator
        Icon={icon}
        color={iconColor}
        size={iconSize}
        style={isTurned && styles.turned}
      />
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  action: { flexDirection: 'row', alignItems: 'center', padding: 10 },
  reversed: { flexDirection: 'row-reverse' },
  faded: { opacity: 0.5 },
  turned: { transform: [{ rotate: '180deg' }] },
});
