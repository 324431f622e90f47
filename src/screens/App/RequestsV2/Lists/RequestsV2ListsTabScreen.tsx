/*
 * Frames the requests tab: a top bar with buttons for a new request and for filters, the list
 * itself, and the filter sheet. The user's permission decides between the two-tab view and a plain
 * list of own requests. The sheet stays mounted beside the list and is opened and closed through a
 * ref, while the filter form's state lives in this screen and is spread into it.
 */
import { useEffect, useRef } from 'react';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useRequestFiltersStore } from '@/data/requests/lists/useRequestFiltersStore';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2ListFiltersModal } from '@/requests/lists/Filters/RequestsV2ListFiltersModal';
import { RequestsV2List } from '@/requests/lists/RequestsV2List';
import { RequestsV2TopBarFiltersButton } from '@/requests/lists/RequestsV2TopBarFiltersButton';
import { useRequestFilterForm } from '@/requests/lists/useRequestFilterForm';
import { useRequestsReset } from '@/requests/lists/useRequestsReset';
import { RequestsListTabs } from './RequestsListTabs';

/** The requests tab: the employee's own requests and, for managers, those of the team. */
export default function RequestsV2ListsTabScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Compared with true, so a user who is not loaded yet, or who lacks the field, counts as having
  // no team.
  const hasTeam = useCurrentUser((user) => user?.can_view_dashboard_request_tabs === true);
  const filters = useRequestFilterForm();
  const sheet = useRef<BottomSheetModalRef>(null);
  useRequestsReset(QueryKeys.requests.allMyRequests());

  useEffect(() => {
    // Without tabs no tab screen gains focus to set the active tab, so a stored 'team' would
    // linger. The filters button and prefetchRequests both read that value, and would then act for
    // the team list while the user sees their own.
    if (!hasTeam) useRequestFiltersStore.getState().setActiveTab('my');
  }, [hasTeam]);

  return (
    <ScreenLayout
      hideBackButton
      topBarLabel={t('module.requests.title')}
      topBarChildren={
        <>
          <TopBarButton
            icon={IconEnum.Plus}
            accessibilityLabel={t('label.new_request')}
            onPress={() => navigation.navigate('RequestsV2CreateScreen')}
          />
          <RequestsV2TopBarFiltersButton onPress={() => sheet.current?.present()} />
        </>
      }
    >
      {hasTeam ? <RequestsListTabs /> : <RequestsV2List isTeam={false} />}
      <RequestsV2ListFiltersModal
        ref={sheet}
        {...filters}
        onClose={() => sheet.current?.dismiss()}
      />
    </ScreenLayout>
  );
}
