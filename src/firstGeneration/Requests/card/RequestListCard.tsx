import { StyleSheet, View } from 'react-native';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { RequestCorrectionBanner } from '@/requests/workflow/RequestCorrectionBanner';
import { UserInfoView } from '../../widgets/UserInfoView/UserInfoView';
import { RequestDetailsLine, type RequestDetailsLineProps } from './RequestDetailsLine';
import { RequestedByView } from './RequestedByView';

type Props = {
  /** The employee whom the request is for. */
  userInfo: RequestDetails['employee'];
  createdAt: RequestDetails['created_at'];
  requestStatus?: { is_automation?: boolean };
  requestBy?: { name: string; visible: boolean };
  /** The request, for the reason why it was returned for correction. */
  request: RequestDetails;
  requestDetails: readonly (RequestDetailsLineProps & { key: string })[];
};

/**
 * The card at the top of every request's details in this generation: the employee and the main
 * details.
 */
export function RequestListCard({
  userInfo,
  createdAt,
  requestStatus,
  requestBy,
  request,
  requestDetails,
}: Props) {
  const { theme } = useAppContext();
  const line = { borderColor: theme.BORDER };
  return (
    <View style={[styles.card, line, { backgroundColor: theme.WHITE }]}>
      <RequestCorrectionBanner request={request} />
      {requestBy ? <RequestedByView {...requestBy} /> : null}
      <UserInfoView dateTime={createdAt} employee={userInfo} />
      <View style={[styles.lines, line]}>
        {requestDetails.map(({ key, ...fact }) => (
          <RequestDetailsLine key={key} is_automation={requestStatus?.is_automation} {...fact} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderTopWidth: 1, borderBottomWidth: 1 },
  lines: { gap: 16, paddingTop: 16, paddingBottom: 8, borderTopWidth: 1 },
});
