/*
 * Draws a shift as a row of three parts: a coloured stripe, the texts and an optional button with
 * dots. The texts and the button are separate press areas side by side, so pressing one doesn't
 * trigger the other. Parts whose text or length is missing are left out.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useBaseDesignTokens } from '@/design-system/theme/TokenProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { minutes_to_hhmm } from '@/utils/durations';

type Props = {
  /** Start and end time, as text. */
  timeDuration?: string;
  /** Length of the shift in minutes, in spite of its name. */
  startTime?: number | null;
  /** Shown above the times. */
  description?: string;
  /**
   * Fills the whole card. `containerStyle` is applied later and can override it.
   */
  backgroundColor?: string;
  /**
   * Colour of the narrow stripe at the start of the card, on whichever side the language begins.
   */
  leftShiftColor?: string;
  /**
   * Without it the texts are disabled and lose their button role, so screen readers don't announce
   * something that can't be pressed.
   */
  onPressCard?: () => void;
  onPressOption?: () => void;
  /**
   * The button with dots is drawn unless this is true; leaving out `onPressOption` doesn't hide
   * it.
   */
  hideOption?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A shift in its colour, with a button for requests about it. */
export function ShiftCard({
  timeDuration,
  startTime,
  description,
  backgroundColor = appColors.PRIMARY100,
  leftShiftColor = appColors.PRIMARY300,
  onPressCard,
  onPressOption,
  hideOption = false,
  containerStyle,
}: Props) {
  const { t } = useTranslation();
  const { tokens } = useBaseDesignTokens();
  // An empty `description` is skipped like a missing one. The row with the clock needs a
  // `startTime` other than 0, so null, undefined and 0 all leave it out. The ternaries end in null
  // because a bare `startTime &&` would yield the number 0 as a child, which React Native can't
  // draw outside a text.
  return (
    <View style={[styles.card, { backgroundColor }, containerStyle]}>
      <View style={[styles.stripe, { backgroundColor: leftShiftColor }]} />
      <Pressable
        role={onPressCard && 'button'}
        disabled={!onPressCard}
        onPress={onPressCard}
        style={({ pressed }) => [styles.texts, pressed && styles.pressed]}
      >
        {description ? <Typography variant="bodySmall">{description}</Typography> : null}
        <Typography variant="titleSmall" accessibilityRole="text">
          {timeDuration?.trim()}
        </Typography>
        {startTime ? (
          <View style={styles.length}>
            <Picture source={images.clock} size={14} color={tokens.colors.sys.text.primary} />
            <Typography variant="bodySmall">{minutes_to_hhmm(startTime).trim()}</Typography>
          </View>
        ) : null}
      </Pressable>
      {hideOption ? null : (
        <Pressable
          role="button"
          aria-label={t('new_request')}
          hitSlop={UXTapZone}
          onPress={onPressOption}
          style={({ pressed }) => [styles.option, pressed && styles.pressed]}
        >
          <Picture source={images.verticalDots} size={24} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * `overflow` clips the square stripe to the card's round corners. The stripe sets no height, as a
 * row stretches its children. The texts take the width that is left: on a card 360 wide, 360 - 8 -
 * 48 = 304, or 352 without the button.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', minHeight: 60, borderRadius: 8, overflow: 'hidden' },
  stripe: { width: 8 },
  texts: { flex: 1, justifyContent: 'center', gap: 2, paddingHorizontal: 12, paddingVertical: 8 },
  length: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  option: { width: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.4 },
});
