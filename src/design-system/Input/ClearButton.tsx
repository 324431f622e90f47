import { Pressable, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Icon } from '../Icon/Icon';
import { IconEnum } from '../Icon/IconEnum';
import { HIT_SLOP } from '../utils/constants';

type Props = { onPress: () => void; iconStyle: StyleProp<TextStyle> };

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });

export function ClearButton({ onPress, iconStyle }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Clear"
      hitSlop={HIT_SLOP}
      style={({ pressed }) => pressed && styles.pressed}
      onPress={onPress}
    >
      <Icon icon={IconEnum.CircleXmark} size={null} appearance={null} style={iconStyle} />
    </Pressable>
  );
}
