/*
 * Draws a card for one overlapping leave: the shared days and a status badge on top, the colleague
 * below. The same `item` feeds both halves, since the record of the leave also carries the
 * employee's data.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TeamOnLeave } from '@/data/requests/leave/LeaveFacts';
import { Badge } from '@/design-system/Badge/Badge';
import { Card } from '@/design-system/Card/Card';
import { Typography } from '@/design-system/Typography/Typography';
import { getStatusBadgeAppearance } from '../../details/properties/getStatusBadgeAppearance';
import { RequestEmployeeCard } from '../../lists/RequestEmployeeCard/RequestEmployeeCard';
import { getTeamOnLeaveOverlapDateString } from './getTeamOnLeaveOverlapDateString';

/**
 * The parent sets the outer size of the card through `containerStyle`; the gap between the card's
 * two halves is set here.
 */
type Props = { item: TeamOnLeave; containerStyle?: StyleProp<ViewStyle> };

/** One colleague who is away at the same time. */
export function RequestsV2DetailsOverlappingRequestItem({ item, containerStyle }: Props) {
  // The badge needs the translated status text. Its colour comes from the untranslated `status`,
  // so it doesn't depend on the language.
  return (
    <Card style={containerStyle} contentWrapperStyle={styles.content}>
      <View style={styles.dates}>
        <Typography variant="labelMedium" style={styles.text}>
          {getTeamOnLeaveOverlapDateString(item)}
        </Typography>
        {item.status_i18n ? (
          <Badge text={item.status_i18n} appearance={getStatusBadgeAppearance(item.status)} />
        ) : null}
      </View>
      <RequestEmployeeCard employee={item} avatarSize="l" />
    </Card>
  );
}

/**
 * `flexShrink` on the dates lets a long range give way, so that it doesn't push the badge out of
 * the row.
 */
const styles = StyleSheet.create({
  content: { gap: 12 },
  dates: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  text: { flexShrink: 1 },
});
