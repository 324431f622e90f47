/*
 * Draws one request as a pressable card in the requests lists. A press hands the request, its
 * employee and its type to the details screen. The isTeamRequest flag does two jobs: it shows the
 * employee's name and travels along as sehaHrList.
 */
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { navigateToRequestDetailsScreen } from '@/data/requests/navigateToRequestDetailsScreen';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { Card } from '@/design-system/Card/Card';
import { Typography } from '@/design-system/Typography/Typography';

type Props = { item: RequestApprovalItem; isTeamRequest: boolean };

export function RequestsListItem({ item, isTeamRequest }: Props) {
  const navigation = useAppNavigation();
  // The name and status are read with ?. below, so a row without an employee or request still
  // renders.
  const { request, employee, request_type } = item;
  return (
    <Card
      interactive
      onPress={() =>
        navigateToRequestDetailsScreen({ request, employee, request_type }, navigation, {
          sehaHrList: isTeamRequest,
        })
      }
    >
      <Typography variant="titleSmall">{item.request_type_i18n}</Typography>
      {isTeamRequest ? <Typography>{employee?.name}</Typography> : null}
      <Typography appearance="tertiary">{request?.status_i18n}</Typography>
    </Card>
  );
}
