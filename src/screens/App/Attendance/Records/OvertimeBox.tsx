/*
 * Lays out overtime as a small table with a translated head and one line per entry. Head and
 * entries go through the same Row, which keeps their columns aligned. With no entries, the head
 * still appears alone.
 */
import { StyleSheet, View } from 'react-native';
import type { OvertimeRow } from '@/data/attendance/getOvertimeRows';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { writeMinutes } from './writeMinutes';

/** Approved overtime: duration, rate, and the duration multiplied by the rate. */
export function OvertimeBox({ rows }: { rows: readonly OvertimeRow[] }) {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      <Row isHead cells={[t('approved_ot'), t('rate'), t('reflection')]} />
      {rows.map(({ duration, rate, reflection }, index) => (
        <Row
          key={index}
          cells={[writeMinutes(duration), rate ? `x${rate}` : '', writeMinutes(reflection)]}
        />
      ))}
    </View>
  );
}

/**
 * The position of a cell decides its width, so the order of `cells` must be the same in the head
 * and in the entries. An empty text, for example from a rate of zero, is shown as "--".
 */
function Row({ cells, isHead = false }: { cells: string[]; isHead?: boolean }) {
  return (
    <View style={styles.row}>
      {cells.map((text, column) => (
        <Typography
          key={column}
          variant={isHead ? 'bodySmall' : 'titleSmall'}
          appearance={isHead ? 'tertiary' : 'primary'}
          style={column === 0 ? styles.wide : styles.narrow}
        >
          {text || '--'}
        </Typography>
      ))}
    </View>
  );
}

/**
 * The widths are shared 5 : 3 : 3, so the first column gets 5/11 of what the gaps leave.
 */
const styles = StyleSheet.create({
  box: {
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderColor: appColors.BORDER,
    borderRadius: 8,
    backgroundColor: appColors.WHITE,
  },
  row: { flexDirection: 'row', gap: 8 },
  wide: { flex: 5 },
  narrow: { flex: 3 },
});
