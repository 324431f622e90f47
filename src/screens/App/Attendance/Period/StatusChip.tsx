import { StyleSheet, View } from 'react-native';
import { getWeekCardStatusColor } from '@/design-system/palette/attendanceColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/** A day's status by its English label; others are not drawn. */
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
