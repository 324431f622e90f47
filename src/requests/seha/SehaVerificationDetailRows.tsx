/*
 * Lists label and value pairs in the order given, with a line between neighbours and a warning
 * icon beside each value flagged by `showWarningIcon`. The flags and texts arrive ready-made, so
 * nothing is compared here.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';
import { keepTogether } from '@/utils/keepTogether';
import type { SehaDetailRow } from './sehaViewModelBuilders';

/** The medical report; values that differ from the requested leave are marked. */
export function SehaVerificationDetailRows({ rows }: { rows: readonly SehaDetailRow[] }) {
  // The separator sits inside each row's own view, from the second row on, so three rows get two
  // lines. `styles.rows` is used for both the list and each row, which gives the same gap of 12
  // above and below a line.
  return (
    <View style={styles.rows}>
      {rows.map(({ key, label, value, showWarningIcon }, index) => (
        <View key={key} style={styles.rows}>
          {index > 0 ? <Separator /> : null}
          <View style={styles.row}>
            <Typography appearance="secondary" style={styles.label}>
              {label}
            </Typography>
            <View style={styles.value}>
              {showWarningIcon ? (
                <Icon icon={IconEnum.TriangleExclamationSolid} appearance="stateWarning" size={4} />
              ) : null}
              <Typography variant="labelMedium" align="right" style={styles.text}>
                {keepTogether(value)}
              </Typography>
            </View>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * React Native doesn't shrink flex children by default; without `flexShrink` on the label, the
 * value and its text, long words would push past the edge instead of wrapping.
 */
const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
  text: { flexShrink: 1 },
});
