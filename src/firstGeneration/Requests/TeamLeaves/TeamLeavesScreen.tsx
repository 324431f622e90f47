import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '@/components/frames/CustomHeader/CustomHeader';
import { CustomTab, CustomTabView } from '@/components/frames/CustomTabView/CustomTabView';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getRequestRowKey } from '@/data/requests/lists/useRequestsInfiniteQuery';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { appColors } from '@/design-system/palette/appColors';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { useTranslation } from '@/i18n/useTranslation';
import { ROW_DECISIONS } from '@/requests/lists/ROW_DECISIONS';
import { useTeamLeaves } from '@/requests/lists/useTeamLeaves';
import { onRejectAction } from '../../data/requests/requestsListActions';
import { useOpenRow } from '../../widgets/RequestRows/useOpenRow';
import { useRowRejection } from '../../widgets/RequestRows/useRowRejection';
import { RejectionReasonModal } from '../RejectionReasonModal';
import { TeamLeaveCard } from './TeamLeaveCard';

/** The team's pending leave requests and approved leaves. */
export default function TeamLeavesScreen({ route }: ScreenProps<'TeamLeavesScreen'>) {
  const { t } = useTranslation();
  const { paddingBottom } = useSafeAreaStyles();
  const { query, empty, ...tabs } = useTeamLeaves(route.params);
  const open = useOpenRow(false);
  const rejection = useRowRejection(onRejectAction);
  return (
    <View style={styles.screen}>
      <CustomHeader canGoBack title={t('label.team_leaves')} underLine={false} />
      <CustomTabView {...tabs} />
      <PagedList
        key={tabs.selectedTab}
        query={query}
        rows={query.data}
        getKey={getRequestRowKey}
        renderRow={(item) => (
          <TeamLeaveCard
            item={item}
            isReasonSent={rejection.isReasonSent(item)}
            isOnLeave={tabs.selectedTab === CustomTab.Tab2}
            onPress={() => open(item)}
            onReject={() => rejection.ask(item)}
          />
        )}
        decisions={ROW_DECISIONS}
        placeholder={<Skeleton borderRadius="m" style={styles.awaited} />}
        empty={empty}
        gap={12}
        contentContainerStyle={[styles.rows, paddingBottom]}
      />
      <RejectionReasonModal
        sheetRef={rejection.sheetRef}
        requestId={rejection.requestId}
        isLoading={rejection.isLoading}
        dismissModal={rejection.dismiss}
        onDismiss={rejection.onDismiss}
        onReject={(reason) => void rejection.reject(reason)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.BACKGROUND },
  awaited: { height: 200 },
  rows: { paddingTop: 12, paddingHorizontal: 16 },
});
