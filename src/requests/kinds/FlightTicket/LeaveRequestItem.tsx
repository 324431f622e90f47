/*
 * Displays one leave in two lines, with its number, type and status above its period.
 * `LeaveRequestComponent` uses it both in the box for the linked leave and in the rows of the
 * list, so a change here affects both places.
 */
import { StyleSheet, View } from 'react-native';
import type { LinkableLeaveRequest } from '@/data/requests/flightTicket/NewFlightTicketRequestData';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { formatDayAs } from '@/utils/dateFormats';
import { RequestStatusView } from '../../workflow/RequestStatusView';

/**
 * Gives a text such as "Tuesday, 05 March". The year is left out.
 */
const formatWeekday = (day: string) => formatDayAs(day, 'dddd, DD MMMM');

/** Type, status and dates of a leave, to choose it from a list. */
export function LeaveRequestItem({ leave }: { leave: LinkableLeaveRequest }) {
  const { theme } = useAppContext();
  // Both ends are always written, so a leave of one day shows the same day twice.
  const { sequential_id, request_type_i18n, status, status_i18n, from, to } = leave;
  return (
    <View style={styles.leave}>
      <View style={styles.row}>
        <Typography variant="labelLarge" numberOfLines={1} style={styles.text}>
          {`${sequential_id} - ${request_type_i18n}`}
        </Typography>
        <RequestStatusView isSmallStatus statusType={status} statusTitleI18n={status_i18n} />
      </View>
      <View style={styles.row}>
        <IconCreator Icon={drawings.calendar} size={16} color={theme.GRAY500} />
        <Typography variant="bodySmall" appearance="tertiary" style={styles.text}>
          {`${formatWeekday(from)} - ${formatWeekday(to)}`}
        </Typography>
      </View>
    </View>
  );
}

/**
 * `flexShrink` lets a long title be cut to one line instead of pushing the status out of the row.
 */
const styles = StyleSheet.create({
  leave: { flex: 1, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
