import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { FlatList } from 'react-native';
import { RefreshControl } from '@/components/RefreshControl/RefreshControl';
import { ScreenLayout } from '@/components/ScreenLayout/ScreenLayout';
import { TopBarButton } from '@/components/ScreenLayout/TopBarButton';
import { useOnEndReached } from '@/components/useOnEndReached';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useRequestsInfiniteQuery } from '@/data/requests/lists/useRequestsInfiniteQuery';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { renderTabBar } from '@/design-system/TabBar/TabBar';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsListItem } from './RequestsListItem';

const Tab = createMaterialTopTabNavigator();
const NO_FILTERS = { params: { 'filter[request_type][]': [] } };

function RequestsList({ isTeam }: { isTeam: boolean }) {
  const { data, refetch, fetchNextPage, hasNextPage } = useRequestsInfiniteQuery(
    NO_FILTERS,
    true,
    isTeam,
  );
  const onEndReached = useOnEndReached(fetchNextPage, hasNextPage);
  return (
    <FlatList
      data={data}
      keyExtractor={({ id, request }) => String(id ?? request?.id)}
      renderItem={({ item }) => <RequestsListItem item={item} isTeamRequest={isTeam} />}
      refreshControl={<RefreshControl onRefresh={refetch} />}
      onEndReached={onEndReached}
    />
  );
}

const MyList = () => <RequestsList isTeam={false} />;
const TeamList = () => <RequestsList isTeam />;

export default function RequestsV2ListsTabScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const hasTeam = useCurrentUser((user) => user?.can_view_dashboard_request_tabs === true);
  return (
    <ScreenLayout
      hideBackButton
      topBarLabel={t('module.requests.title')}
      topBarChildren={
        <TopBarButton
          icon={IconEnum.Plus}
          accessibilityLabel={t('add')}
          onPress={() => navigation.navigate('RequestSubmissionScreen', { request_type: 'leave' })}
        />
      }
    >
      {hasTeam ? (
        <Tab.Navigator tabBar={renderTabBar}>
          <Tab.Screen
            name="RequestsV2ListMyScreen"
            component={MyList}
            options={{ tabBarLabel: t('module.requests.your_requests') }}
          />
          <Tab.Screen
            name="RequestsV2ListTeamScreen"
            component={TeamList}
            options={{ tabBarLabel: t('module.requests.team_requests') }}
          />
        </Tab.Navigator>
      ) : (
        <MyList />
      )}
    </ScreenLayout>
  );
}
