/*
 * Draws a tinted box with an icon beside an optional title and a text. It keeps no state and
 * handles no presses, so the caller decides when it appears and goes. An empty title is left out
 * like an absent one, and `style` comes after the box's own styles, so it can override them.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';

type Props = { title?: string; text?: string; style?: StyleProp<ViewStyle> };

/** A warning that doesn't keep the person from going on. */
export function WarningBanner({ title, text, style }: Props) {
  return (
    <View role="note" style={[styles.box, style]}>
      <Icon icon={IconEnum.TriangleExclamation} style={styles.icon} />
      <View style={styles.texts}>
        {title ? <Typography variant="labelMedium">{title}</Typography> : null}
        <Typography variant="bodySmall" appearance="secondary">
          {text}
        </Typography>
      </View>
    </View>
  );
}

/**
 * `flex: 1` on the texts gives them the width left beside the icon, so long ones wrap there.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: appColors.Yellow500,
    backgroundColor: appColors.Yellow25,
  },
  icon: { color: appColors.Yellow800 },
  texts: { flex: 1, gap: 4, alignSelf: 'center' },
});
