/*
 * Draws a card with the team's pending and approved leave numbers and a button to see the details.
 * Rows without a positive number are left out, but the button stays, so the card can consist of
 * the button alone. The card and the button share one onPress.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { CalendarDetailsAnswer } from '@/data/attendance/CompanyCalendarDetails';
import { Button } from '@/design-system/Button/Button';
import { drawings } from '@/design-system/images/drawings';
import { Picture } from '@/design-system/images/Picture';
import { outlinedBox } from '@/design-system/layout/outlinedBox';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

type Props = { leaveDetails?: CalendarDetailsAnswer; onPress: () => void };

/** The numbers of the team's leave requests and leaves in a period. A press opens them. */
export function LeaveCountView({ leaveDetails, onPress }: Props) {
  const { t } = useTranslation();
  // Only a missing answer hides the card. An answer without data or counts goes on with an empty
  // object, which leaves both rows out. The check has to stay below useTranslation, because hooks
  // must run in the same order on each render.
  if (!leaveDetails) return null;
  const counts = leaveDetails.data?.team_leave_requests_status_count ?? {};
  // Each row is tested by itself below: with 2 pending and 0 approved, only the leave request row
  // appears. Number() also covers counts that arrive as strings, and undefined becomes NaN, which
  // fails the test.
  const rows = [
    {
      label: t('label.leave_request'),
      count: counts.pending,
      icon: drawings.palm,
      backgroundColor: appColors.Teal50,
    },
    {
      label: t('label.on_leave'),
      count: counts.approved,
      icon: drawings.holiday,
      backgroundColor: appColors.Yellow50,
    },
  ];
  return (
    // The button inside is the control for keyboards and screen readers. The card only enlarges its
    // touch area.
    <Pressable tabIndex={-1} onPress={onPress} style={styles.card}>
      {rows.map(({ label, count, icon, backgroundColor }) =>
        Number(count) > 0 ? (
          <View key={label} style={styles.row}>
            <View style={[styles.icon, { backgroundColor }]}>
              <Picture source={icon} size={18} />
            </View>
            <Typography variant="labelMedium" style={styles.label}>
              {label}
            </Typography>
            <View style={styles.count}>
              <Typography variant="labelMedium">{count}</Typography>
            </View>
          </View>
        ) : null,
      )}
      <Button variant="secondary" text={t('label.view_details')} onPress={onPress} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    ...outlinedBox,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { padding: 7, borderRadius: 16 },
  label: { flex: 1 },
  count: {
    minWidth: 32,
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 16,
    backgroundColor: appColors.PRIMARY100,
  },
});
