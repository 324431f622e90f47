import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Typography } from '@/design-system/Typography/Typography';
import { keepTogether } from '@/utils/keepTogether';

/** Between facts, wherever they stand below each other. */
export const FACT_GAP = 16;

/** Characters that are never wider than the least room of a label. */
const SHORT_LABEL = 14;

type Props = {
  label: string;
  value?: string | number;
  /** Of the value; as many as it takes unless told otherwise. */
  numberOfLines?: number;
  /** Badges and the like in place of a value. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** What something is, and what stands at the other end of the line. */
export const FactRow = ({ label, value, numberOfLines, children, style }: Props) => (
  <View style={[styles.row, style]}>
    <Typography
      appearance="secondary"
      style={label.length > SHORT_LABEL ? styles.label : styles.shortLabel}
    >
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
  // Only a label at its narrowest lets the value give way: an amount would break within its currency.
  label: { flexShrink: 10_000, minWidth: '35%' },
  // A short label keeps its own width, and the value gets the rest.
  shortLabel: { flexShrink: 0 },
  value: {
    flexShrink: 1,
    minWidth: 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
  },
  // Higher than a line, and the row no higher for it: label and badge stand on one middle.
  badges: { minHeight: 24, marginVertical: -2, alignContent: 'center' },
  text: { flexShrink: 1, minWidth: 0 },
});
