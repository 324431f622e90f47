/*
 * Draws a centred row of two pills with the team's pending and approved leave numbers. The outer
 * component decides whether anything is shown and picks the numbers, two thin wrappers add a
 * label, an icon and a colour, and Counter does the drawing. Both pills share one onPress, so the
 * handler can't tell which of them was pressed.
 */
import { StyleSheet, View } from 'react-native';
import type { CompanyCalendarDetails } from '@/data/attendance/CompanyCalendarDetails';
import { drawings } from '@/design-system/images/drawings';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';

type Props = { leaveDetails?: CompanyCalendarDetails; onPress: () => void };

/** The numbers of leave requests and leaves in the team, for employees who may see them. */
export function TeamLeaveCounters({ leaveDetails, onPress }: Props) {
  // Undefined details and a permission flag that is off both end here, so the row takes no space
  // until permission is known.
  if (!leaveDetails?.can_show_team_leaves) return null;
  // Without the counts object both numbers are undefined. The pills then still appear, disabled
  // and without a number.
  const { pending, approved } = leaveDetails.team_leave_requests_status_count ?? {};
  return (
    <View style={styles.row}>
      <TotalLeaveCountView leaveCount={pending} onPress={onPress} />
      <OnLeaveRequestCountView leaveCount={approved} onPress={onPress} />
    </View>
  );
}

type CountProps = { leaveCount?: number | string; onPress: () => void };

const TotalLeaveCountView = (count: CountProps) => (
  <Counter {...count} label="label.leave_request" icon={drawings.palm} color={appColors.Teal600} />
);

const OnLeaveRequestCountView = (count: CountProps) => (
  <Counter {...count} label="label.on_leave" icon={drawings.holiday} color={appColors.Warning700} />
);

type CounterProps = CountProps & {
  label: TranslationKey;
  icon: string;
  color: string;
};

/**
 * The count may arrive as a number or as a string, so it is converted before the comparison: '3'
 * becomes 3 and enables the pill, while 0, '0' and undefined (NaN) disable it.
 */
function Counter({ label, icon, color, leaveCount, onPress }: CounterProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      disabled={!(Number(leaveCount) > 0)}
      onPress={onPress}
      style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
    >
      <Picture source={icon} size={16} color={color} />
      <Typography variant="labelSmall" appearance={null} style={{ color }}>
        {t(label)}
      </Typography>
      <Typography variant="labelSmall" style={styles.count}>
        {leaveCount}
      </Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12, marginTop: 8 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 40,
    backgroundColor: appColors.UtilityGray50,
  },
  // Keeps its width while the number is still unknown.
  count: { minWidth: 8 },
  pressed: { opacity: 0.5 },
});
