/*
 * Draws one leave request as a pressable card: a calendar leaf with the first day, then the type
 * and the full range of days, then the status. The whole card is a single button, and the caller
 * decides what a press opens.
 */
import { Pressable, View } from 'react-native';
import type { CalendarLeaveRequest } from '@/data/attendance/CompanyCalendarDetails';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestStatusView } from '@/requests/workflow/RequestStatusView';
import { formatDayRange } from '../formatDayRange';
import { CalDateView } from './CalDateView';
import { leaveCardStyles } from './leaveCardStyles';

type Props = { leave: CalendarLeaveRequest; onPress: () => void };

/**
 * The 'view details' text is only a hint and has no handler of its own. Type and status arrive
 * already translated, while that hint goes through t.
 */
export function LeaveCard({ leave, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [leaveCardStyles.card, pressed && leaveCardStyles.pressed]}
    >
      <CalDateView date={leave.from} />
      <View style={leaveCardStyles.texts}>
        <Typography variant="titleSmall">{leave.leave_type_i18n}</Typography>
        <Typography appearance="tertiary">{formatDayRange(leave.from, leave.to)}</Typography>
        <Typography variant="labelMedium">{t('label.view_details')}</Typography>
      </View>
      <RequestStatusView
        isSmallStatus
        statusType={leave.status}
        statusTitleI18n={leave.status_i18n}
      />
    </Pressable>
  );
}
