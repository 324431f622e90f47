/*
 * Lays out a title, an optional description and a switch, and makes the whole row a larger target
 * for the same change. The row keeps no state: both the press and the switch report the wanted
 * value through `onChange`, and nothing moves until the parent passes a new `checked`.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Switch } from '@/design-system/Switch/Switch';
import { Typography } from '@/design-system/Typography/Typography';

type Props = {
  title: string;
  description?: string;
  checked: boolean;
  /**
   * Receives the new state, not the current one: a press on the row while `checked` is false
   * passes true.
   */
  onChange: (checked: boolean) => void;
  /**
   * Has to stop both the row and the switch, as each can call `onChange` by itself.
   */
  disabled?: boolean;
  /** By default, the title. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/** A row with a switch, which a press anywhere on the row toggles. */
export function SwitchRowItem({
  title,
  description,
  checked,
  onChange,
  disabled = false,
  accessibilityLabel = title,
  style,
}: Props) {
  return (
    // Not focusable: keyboards and screen readers use the switch itself.
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={disabled}
      onPress={() => onChange(!checked)}
      style={[styles.row, style]}
    >
      <View style={styles.texts}>
        <Typography variant="titleMedium" appearance="secondary" accessibilityRole="text">
          {title}
        </Typography>
        {description ? <Typography appearance="tertiary">{description}</Typography> : null}
      </View>
      <Switch
        checked={checked}
        onChange={onChange}
        disabled={disabled}
        accessibilityLabel={accessibilityLabel}
      />
    </Pressable>
  );
}

/**
 * `flex: 1` makes long texts wrap instead of pushing the switch out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  texts: { flex: 1, gap: 2 },
});
