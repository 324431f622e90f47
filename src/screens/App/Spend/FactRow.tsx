import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/design-system/Typography/Typography';

type Props = {
  label: string;
  value?: string | number;
  /** Badges in place of a value. */
  children?: ReactNode;
};

/** What something is, and what stands at the other end of the line. */
export const FactRow = ({ label, value, children }: Props) => (
  <View style={styles.row}>
    <Typography appearance="secondary" style={styles.label}>
      {label}
    </Typography>
    <View style={styles.value}>
      {children ?? (
        <Typography variant="labelMedium" align="right">
          {value}
        </Typography>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
  },
  // Long values leave a label its words.
  label: { flexShrink: 0, maxWidth: '60%' },
  value: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 4,
  },
});
