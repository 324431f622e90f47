/*
 * Shows the period's month and year between two buttons. It keeps no state: a button only reports
 * 'back' or 'next', and the parent works out the new period, which comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';
import type { AttendancePeriod, Turn } from '@/data/attendance/attendancePeriod';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { months } from '@/utils/calendarWeeks';

type Props = { period: AttendancePeriod; manageMonth: (direction: Turn) => void };

export function MonthHeader({ period, manageMonth }: Props) {
  const { t } = useTranslation();
  // The period counts months from 1 and the list from 0, so month 1 reads index 0. For a month
  // outside the list the name is undefined and the title stays empty.
  const name = months[period.month - 1];
  // The live region lets a screen reader announce the new month while the focus stays on the
  // pressed button.
  return (
    <View style={styles.row}>
      <Button
        variant="tertiary"
        iconLeading={IconEnum.ChevronLeft}
        flipIconLeadingForRTL
        accessibilityLabel={t('cta.previous')}
        onPress={() => manageMonth('back')}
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
        onPress={() => manageMonth('next')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 8 },
  title: { flex: 1 },
});
