import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Typography } from '@/design-system/Typography/Typography';
import { keepTogether } from '@/utils/keepTogether';
import { getLabelStyle } from './getLabelStyle';

/** Space between facts that stand below each other. */
export const FACT_GAP = 16;

type Props = {
  label: string;
  value?: string | number;
  /** Line limit of the value; none by default. */
  numberOfLines?: number;
  /** Shown instead of the value, such as badges. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A label with its value at the other end of the line. */
export const FactRow = ({ label, value, numberOfLines, children, style }: Props) => (
  <View style={[styles.row, style]}>
    <Typography appearance="secondary" style={getLabelStyle(label)}>
      {label}
    </Typography>
    <View style={[styles.value, children !== undefined && styles.badges]}>
      {children ?? (
        <Typography
          variant="labelMedium"
          align="right"
          numberOfLines={numberOfLines}
          style={styles.text}
        >
          {keepTogether(String(value ?? ''))}
        </Typography>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  value: {
    flexShrink: 1,
    minWidth: 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
  },
  // Badges are higher than a line of text. The negative margin keeps the row's height, so that
  // label and badges are centred on each other.
  badges: { minHeight: 24, marginVertical: -2, alignContent: 'center' },
  text: { flexShrink: 1, minWidth: 0 },
});
