/*
 * Shows the hourly rate as a row that turns into a text input when pressed. Whether it is open is
 * local state, but the value belongs to the caller: typed text passes through `readRate` to
 * `onChange` and comes back as `rate`.
 */
import { useId, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomTextInput } from '@/components/fields/CustomTextInput/CustomTextInput';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { readRate } from './readRate';

type Props = {
  /** As typed; null: the rate of the company's rules. */
  rate: string | null;
  /**
   * Shown in the closed row, and in the input while `rate` is null. With null and 1.5, the row
   * reads "1.5x" and the input starts with "1.5". An empty `rate` is not null, so it leaves the
   * input empty. A missing or zero `shownRate` gives "-- x".
   */
  shownRate: number | string | null | undefined;
  /** Absent when the user may not change the rate. */
  onChange?: (rate: string) => void;
};

/** The factor by which an hour of overtime is multiplied. */
export function RateField({ rate, shownRate, onChange }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const labelId = useId();
  // Nothing sets this back to false, so once opened, the input stays for as long as the field is
  // mounted and `onChange` is given.
  const [isOpen, setIsOpen] = useState(false);
  const label = (
    <Typography nativeID={labelId} appearance="secondary" style={styles.grow}>
      {t('hourly_rate')}
    </Typography>
  );
  // `onChange` is checked here too, so the field returns to the plain row if the right to edit
  // goes away while it is open.
  if (isOpen && onChange) {
    return (
      <View style={styles.row}>
        {label}
        <CustomTextInput
          autoFocus
          aria-labelledby={labelId}
          keyboardTypeInput="decimal-pad"
          value={rate ?? String(shownRate ?? '')}
          onChangeText={(text) => onChange(readRate(text))}
          containerStyle={styles.input}
        />
      </View>
    );
  }
  return (
    <Pressable
      role="button"
      disabled={!onChange}
      onPress={() => setIsOpen(true)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {label}
      <Typography variant="labelLarge">{shownRate ? `${shownRate}x` : '-- x'}</Typography>
      {onChange ? <IconCreator Icon={drawings.manual} size={18} color={theme.PRIMARY600} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  grow: { flex: 1 },
  input: { width: 96 },
  pressed: { opacity: 0.6 },
});
