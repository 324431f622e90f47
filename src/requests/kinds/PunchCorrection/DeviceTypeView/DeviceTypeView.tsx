/*
 * Draws a small rounded pill with an optional icon and one line of text.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';

type Props = {
  /** A drawing, as `IconCreator` takes it. */
  Icon?: string;
  typeText: string;
  /**
   * Applied after the pill's own style, so it can override any part of it.
   */
  style?: StyleProp<ViewStyle>;
};

/** How a punch was recorded. */
export const DeviceTypeView = ({ Icon, typeText, style }: Props) => (
  <View style={[styles.pill, style]}>
    {Icon ? <IconCreator Icon={Icon} size={14} color={appColors.GrayModern600} /> : null}
    <Typography variant="labelSmall" appearance="secondary" numberOfLines={1} style={styles.text}>
      {typeText}
    </Typography>
  </View>
);

/**
 * Both the pill and its text may shrink, as React Native doesn't let them by default. In a narrow
 * row, a long text is then cut off on its one line instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 25,
    backgroundColor: appColors.GRAY100,
  },
  text: { flexShrink: 1 },
});
