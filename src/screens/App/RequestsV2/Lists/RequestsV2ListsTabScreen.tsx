import { useEffect, useRef } from 'react';
import type { BottomSheetModalRef } from '@/components/BottomSheetModal/BottomSheetModal';
import { ScreenLayout } from '@/components/ScreenLayout/ScreenLayout';
import { TopBarButton } from '@/components/ScreenLayout/TopBarButton';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useRequestFiltersStore } from '@/data/requests/lists/useRequestFiltersStore';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2ListFiltersModal } from './Filters/RequestsV2ListFiltersModal';
import { RequestsListTabs } from './RequestsListTabs';
import { RequestsV2List } from './RequestsV2List';
import { RequestsV2TopBarFiltersButton } from './RequestsV2TopBarFiltersButton';
import { useRequestFilterForm } from './useRequestFilterForm';
import { useRequestsReset } from './useRequestsReset';

/** Where people find their requests, and managers those of their team. */
export default function RequestsV2ListsTabScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const hasTeam = useCurrentUser((user) => user?.can_view_dashboard_request_tabs === true);
  const filters = useRequestFilterForm();
  const sheet = useRef<BottomSheetModalRef>(null);
  useRequestsReset(QueryKeys.requests.allMyRequests());

  useEffect(() => {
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
