/*
 * Shows the button that empties an input. It tracks its own focus and reports it with the press,
 * so that `Input` can decide where the focus goes next.
 */
import { useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { t } from '@/i18n/i18n';
import { focus } from '@/platform/focus';
import { Pressable } from '@/platform/pressable';
import { Icon } from '../Icon/Icon';
import { IconEnum } from '../Icon/IconEnum';
import { HIT_SLOP } from '../utils/constants';

type Props = {
  /**
   * `wasFocused` says whether the button had the focus. It loses it, because it is unmounted with
   * the text.
   */
  onPress: (wasFocused: boolean) => void;
  iconStyle: StyleProp<TextStyle>;
};

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });

export function ClearButton({ onPress, iconStyle }: Props) {
  // A ref is enough, because the value is only read at the moment of a press and nothing rendered
  // depends on it.
  const isFocused = useRef(false);
  // The focus handlers come after `focus.keep`, so they replace any of the same name in it. The
  // icon has no label and stays hidden; the button's label speaks for it.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('screen_reader.clear')}
      hitSlop={HIT_SLOP}
      style={({ pressed }) => pressed && styles.pressed}
      {...focus.keep}
      onFocus={() => {
        isFocused.current = true;
      }}
      onBlur={() => {
        isFocused.current = false;
      }}
      onPress={() => onPress(isFocused.current)}
    >
      <Icon icon={IconEnum.CircleXmark} size={null} appearance={null} style={iconStyle} />
    </Pressable>
  );
}
