/*
 * Draws a bordered box with an icon beside an optional title and message. `status` selects the
 * icon and its colours from a fixed table, and everything else comes straight from the props.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';

/**
 * The keys are also the permitted values of `status`, so a new entry extends the prop by itself.
 * `as const` keeps the appearances as literal types instead of widening them to `string`.
 */
const LOOKS = {
  info: {
    icon: IconEnum.CircleInfoSolid,
    appearance: 'stateInfo',
    borderColor: appColors.cardBorder,
  },
  error: {
    icon: IconEnum.CircleExclamationSolid,
    appearance: 'stateDanger',
    borderColor: appColors.borderError,
  },
  warning: {
    icon: IconEnum.TriangleExclamationSolid,
    appearance: 'stateWarning',
    borderColor: appColors.WARNING,
  },
} as const;

type Props = {
  status: keyof typeof LOOKS;
  /**
   * Title and message are independent, and an empty string counts as absent. With neither, the box
   * holds just the icon.
   */
  title?: string;
  message?: string;
  /**
   * Applied last, so it can override the box, including the border colour of the status.
   */
  style?: StyleProp<ViewStyle>;
};

/** A notice above a form, report or sheet that concerns all of it. */
export function ExpenseAlertBanner({ status, title, message, style }: Props) {
  const { icon, appearance, borderColor } = LOOKS[status];
  return (
    <View role="note" style={[styles.box, { borderColor }, style]}>
      <Icon icon={icon} size={6} appearance={appearance} />
      <View style={styles.texts}>
        {title ? <Typography variant="titleSmall">{title}</Typography> : null}
        {message ? <Typography>{message}</Typography> : null}
      </View>
    </View>
  );
}

/**
 * `borderStartWidth` overrides the general width of 1 and makes a thick bar in the status colour
 * at the start. `alignSelf` centres a single short line against the icon, while longer texts make
 * the box taller.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderStartWidth: 8,
    borderRadius: 12,
    backgroundColor: appColors.WHITE,
  },
  texts: { flex: 1, gap: 4, alignSelf: 'center' },
});
