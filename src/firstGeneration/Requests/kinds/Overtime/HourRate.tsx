/*
 * Shows the overtime rate as a pill with a button, or as a number field once it is opened. It
 * keeps no state of its own: the typed text and the open flag come in as props, and changes go
 * back through the callbacks. What the field shows next is therefore whatever the owner stored.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomTextInput } from '@/components/fields/CustomTextInput/CustomTextInput';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { readRate } from '@/requests/kinds/Overtime/readRate';
import { DetailSubItemView } from '../../details/DetailSubItemView';

type Props = {
  /** The typed text; null if nothing has been typed. */
  typed: string | null;
  /**
   * The stored rate. It fills the field until something is typed; in the pill, a missing rate or
   * the number 0 is shown as '--'.
   */
  rate: number | string | null | undefined;
  isOpen: boolean;
  /**
   * Disables the button only. A field that is already open doesn't look at it, so the owner must
   * also turn isOpen off when the right is lost.
   */
  canChange: boolean;
  open: () => void;
  /**
   * Gets the text after readRate, not the raw input. An emptied field stays empty, because only a
   * typed value of null falls back to the stored rate.
   */
  onChange: (rate: string) => void;
};

/**
 * The multiplier for an hour of overtime. Once opened, its field stays open until the request is
 * decided or closed.
 */
export function HourRate({ typed, rate, isOpen, canChange, open, onChange }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  const label = t('hourly_rate');
  return (
    <DetailSubItemView Icon="clock" label={label}>
      {isOpen ? (
        <CustomTextInput
          // Doesn't open the keyboard again after a change of tab.
          autoFocus={typed === null}
          aria-label={label}
          keyboardTypeInput="decimal-pad"
          value={typed ?? String(rate ?? '')}
          onChangeText={(next) => onChange(readRate(next))}
          containerStyle={styles.input}
        />
      ) : (
        <View style={styles.end}>
          <View style={[styles.pill, { backgroundColor: theme.PRIMARY50 }]}>
            <CustomText text={rate ? `x${rate}` : '--'} style={text.textMedium14Primary600} />
          </View>
          <Pressable
            role="button"
            aria-label={`${t('label.hourly_rate_change')} ${label}`}
            disabled={!canChange}
            hitSlop={12}
            onPress={open}
            style={({ pressed }) => (pressed || !canChange) && styles.faded}
          >
            <CustomText text={t('label.hourly_rate_change')} style={text.textMedium14Primary600} />
          </Pressable>
        </View>
      )}
    </DetailSubItemView>
  );
}

const styles = StyleSheet.create({
  input: { width: 96 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  pill: { paddingHorizontal: 12, paddingVertical: 4, borderRadius: 16 },
  faded: { opacity: 0.5 },
});
