/*
 * Shows a boxed sentence with the length of the probation period and the day on which it ended. It
 * accepts the query's data as it is, so the caller needs no check of its own.
 */
import { StyleSheet, View } from 'react-native';
import type { ProbationPeriod } from '@/data/profile/contractQueries';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { formatDayAs } from '@/utils/dateFormats';
import { keepTogether } from '@/utils/keepTogether';

export function ProbationNote({ probation }: { probation: ProbationPeriod | null | undefined }) {
  const { t } = useTranslation();
  // Covers data that has not loaded, an employee without a probation period and a duration of 0.
  if (!probation?.duration) return null;
  // The order of the pieces is the same in each language: words, number, words, date, as in "… 90
  // … 01 March 2024". Empty pieces are filtered out before joining, so they leave no double
  // spaces.
  const parts = [
    t('probation_period_duration_was'),
    probation.duration,
    t('days_ended_at'),
    formatDayAs(probation.end_date, 'DD MMMM YYYY'),
  ];
  return (
    <View style={styles.note}>
      <Icon icon={IconEnum.CircleInfo} size={4} style={styles.icon} />
      <Typography style={styles.text}>{keepTogether(parts.filter(Boolean).join(' '))}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    marginBottom: 24,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: appColors.GRAY300,
    backgroundColor: appColors.Gray25,
  },
  icon: { marginTop: 2 },
  text: { flex: 1 },
});
