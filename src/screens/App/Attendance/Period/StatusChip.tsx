import { StyleSheet, View } from 'react-native';
import { getWeekCardStatusColor } from '@/design-system/palette/attendanceColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * The chip for a day's status, which is identified by its English label. Unknown labels have no
 * chip.
 */
export function StatusChip({ label }: { label: string }) {
  const { tText } = useTranslation();
  const { backgroundColor, borderColor, value } = getWeekCardStatusColor(label);
  if (!value) return null;
  return (
    <View style={[styles.chip, { backgroundColor, borderColor }]}>
      <Typography variant="labelSmall" transform="capitalize" style={{ color: borderColor }}>
        {tText(value)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { paddingHorizontal: 8, paddingVertical: 3, borderWidth: 1, borderRadius: 4 },
});
