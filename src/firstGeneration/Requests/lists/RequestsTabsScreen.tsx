/*
 * Shows a single list of requests, or two lists under tabs for a user whose
 * `can_view_dashboard_request_tabs` is exactly true. The route's `requestType` goes down together
 * with `findTab`, which turns it into an index of `TABS`, and the tab component switches to that
 * index after a short delay. A tap on the other tab calls `renew` with its index, which looks up
 * the query key of that list and ends the stay if `emptyReportedLists` returns a truthy result.
 */
import { useQueryClient } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '@/components/frames/CustomHeader/CustomHeader';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { QueryKeys } from '@/core/query/QueryKeys';
import { endStay } from '@/core/query/useStay';
import { emptyReportedLists } from '@/data/requests/lists/useReportedRequests';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import { useRequestsReset } from '@/requests/lists/useRequestsReset';
import { RequestList } from './RequestList';
import { RequestTabComponent } from './RequestTabComponent';

const { all, allTeamRequests, allMyRequests } = QueryKeys.requests;
/**
 * The position of an entry is the index that `findTab` returns and `renew` receives, and index 0
 * is the tab shown first.
 */
const TABS = [
  { key: 0, title: 'team_requests', component: <RequestList isTeam />, lists: allTeamRequests() },
  {
    key: 1,
    title: 'my_requests',
    component: <RequestList isTeam={false} />,
    lists: allMyRequests(),
  },
];

/**
 * A substring is enough, because the value ends with a random number: 'my_requests0.42' gives 1. A
 * value with neither title gives -1, which leaves the current tab alone.
 */
const findTab = (requestType: string) => TABS.findIndex(({ title }) => requestType.includes(title));

/** The requests tab: the employee's own requests and, for managers, those of the team. */
export default function RequestsTabsScreen({ route }: ScreenProps<'RequestsTabsScreen'>) {
  const { t } = useTranslation();
  const hasTeam = useCurrentUser((user) => user?.can_view_dashboard_request_tabs === true);
  // Called here once for both lists.
  useRequestsReset(all());
  const queryClient = useQueryClient();
  /** Both lists stay mounted, so selecting the other one isn't the start of a stay by itself. */
  const renew = (index: number) => {
    if (emptyReportedLists(queryClient, { queryKey: TABS[index]?.lists })) endStay();
  };
  return (
    <View style={styles.screen}>
      <CustomHeader title={t('requests')} underLine={false} />
      {hasTeam ? (
        <RequestTabComponent
          tabs={TABS}
          paramsRequestType={route.params?.requestType}
          findTab={findTab}
          onSelect={renew}
        />
      ) : (
        <RequestList isTeam={false} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: appColors.BACKGROUND } });
