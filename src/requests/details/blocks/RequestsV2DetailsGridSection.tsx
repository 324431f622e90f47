/*
 * Lays out labelled values in a wrapping grid, each optionally followed by a badge. An empty or
 * missing text appears as a dash, so the cell keeps its place.
 */
import { StyleSheet, View } from 'react-native';
import { Badge } from '@/design-system/Badge/Badge';
import { Typography } from '@/design-system/Typography/Typography';
import type { AttendanceRecordItem } from '../properties/getAttendanceRecordSections';

/**
 * An item without an id is keyed by its label, so such labels must be unique within a section.
 */
type Props = { title: string; items: readonly AttendanceRecordItem[] };

/** Short facts under a title, in two columns. */
export function RequestsV2DetailsGridSection({ title, items }: Props) {
  return (
    <View style={styles.section}>
      <Typography variant="titleSmall">{title}</Typography>
      <View style={styles.grid}>
        {items.map(({ id, label, text, badgeText, badgeAppearance, badgeVariant }) => (
          <View key={id ?? label} style={styles.cell}>
            <Typography variant="bodySmall" appearance="tertiary">
              {label}
            </Typography>
            <View style={styles.value}>
              <Typography variant="labelMedium">{text || '–'}</Typography>
              {badgeText ? (
                <Badge text={badgeText} appearance={badgeAppearance} variant={badgeVariant} />
              ) : null}
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * At a width of 360, two cells take 144 each plus the gap of 24, which makes 312; a third would
 * need 480 and wraps. Growing then fills the row, so a last cell on its own spans the full width.
 */
const styles = StyleSheet.create({
  section: { gap: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 24 },
  // Two cells fit side by side at any width.
  cell: { flexBasis: '40%', flexGrow: 1, gap: 4 },
  value: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
