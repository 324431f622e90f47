import { Pressable, StyleSheet, View } from 'react-native';
import type { CompanyCalendarDetails } from '@/data/attendance/CompanyCalendarDetails';
import { drawings } from '@/design-system/images/drawings';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';

type Props = { leaveDetails?: CompanyCalendarDetails; onPress: () => void };

/** How many of the team ask for leave, and how many have it, for those who may know. */
export function TeamLeaveCounters({ leaveDetails, onPress }: Props) {
  if (!leaveDetails?.can_show_team_leaves) return null;
  const { pending, approved } = leaveDetails.team_leave_requests_status_count ?? {};
  return (
    <View style={styles.row}>
      <Counter
        label="label.leave_request"
        icon={drawings.palm}
        color={appColors.Teal600}
        count={pending}
        onPress={onPress}
      />
      <Counter
        label="label.on_leave"
        icon={drawings.holiday}
        color={appColors.Warning700}
        count={approved}
        onPress={onPress}
      />
    </View>
  );
}

type CounterProps = {
  label: TranslationKey;
  icon: string;
  color: string;
  count?: number | string;
  onPress: () => void;
};

function Counter({ label, icon, color, count = 0, onPress }: CounterProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      disabled={!(Number(count) > 0)}
      onPress={onPress}
      style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
    >
      <Picture source={icon} size={16} color={color} />
      <Typography variant="labelSmall" appearance={null} style={{ color }}>
        {t(label)}
      </Typography>
      <Typography variant="labelSmall">{count}</Typography>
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
  pressed: { opacity: 0.5 },
});
