import { StyleSheet, View } from 'react-native';
import type { AttendancePeriod } from '@/data/attendance/attendancePeriod';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { months } from '@/utils/calendarWeeks';

type Props = { period: AttendancePeriod; onTurn: (by: 1 | -1) => void };

export function MonthHeader({ period, onTurn }: Props) {
  const { t } = useTranslation();
  const name = months[period.month - 1];
  return (
    <View style={styles.row}>
      <Button
        variant="tertiary"
        iconLeading={IconEnum.ChevronLeft}
        flipIconLeadingForRTL
        accessibilityLabel={t('cta.previous')}
        onPress={() => onTurn(-1)}
      />
      <View aria-live="polite" style={styles.title}>
        <Typography variant="titleMedium" align="center">
          {name && t(name)}
        </Typography>
        <Typography variant="bodySmall" appearance="tertiary" align="center">
          {period.year}
        </Typography>
      </View>
      <Button
        variant="tertiary"
        iconLeading={IconEnum.ChevronRight}
        flipIconLeadingForRTL
        accessibilityLabel={t('label.next')}
        onPress={() => onTurn(1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 },
  title: { flex: 1 },
});
