/*
 * Shows the leave cards of the home screen, either the employee's own or the team's. Both query
 * hooks run on every render, as hooks must, but at most one query is enabled. Its data is turned
 * into tagged items, from which the section draws the cards. The section reports the index of the
 * first visible card, and from that index a view of the balance card is logged.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { useTodayDate } from '@/core/clock/todayDateClock';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { HOMESCREENV2_EVENTS } from '@/core/telemetry/HOMESCREENV2_EVENTS';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import { useLeavesByEmployeeIdQuery } from '@/data/leaves/leavesQueries';
import { getOrganizationEntityParams } from '@/data/permissions/organizationEntities';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useTranslation } from '@/i18n/useTranslation';
import { HomeEvents } from '../HomeEvents';
import { HomeSection } from '../HomeSection/HomeSection';
import { getMyLeaveItems, getTeamLeaveItems } from './getHomeLeaveItems';
import { getIsHomeLeaveMyItem, getIsHomeLeaveTeamItem, type HomeLeaveItem } from './HomeLeaveItem';
import { HomeLeavesSectionItem } from './HomeLeavesSectionItem';
import { HomeLeavesSectionItemSkeleton } from './HomeLeavesSectionItemSkeleton';
import { useTeamLeavesQuery } from './useTeamLeavesQuery';

type Props = { isTeamMode: boolean; children: ReactNode };

/**
 * The balance has no id, but there is at most one in the list, so a fixed key is enough.
 */
function getKey(item: HomeLeaveItem): string {
  if (getIsHomeLeaveMyItem(item)) return String(item.id);
  return getIsHomeLeaveTeamItem(item) ? String(item.id) : 'annual-balance';
}

/** The employee's own leaves or those of the team, followed by `children`. */
export function HomeLeavesSection({ isTeamMode, children }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { trackEvent } = useAnalytics();
  const user = useCurrentUser();
  const today = useTodayDate();
  // The id 0 only fills the argument while there is no user, since the query is disabled then.
  const mine = useLeavesByEmployeeIdQuery(user?.id ?? 0, getOrganizationEntityParams(user), {
    enabled: !isTeamMode && user !== undefined,
    meta: { isUnasked: true },
  });
  const team = useTeamLeavesQuery(today, isTeamMode);
  // Until there is data, both branches give an empty list.
  const items = isTeamMode
    ? getTeamLeaveItems(team.data ?? [], today)
    : getMyLeaveItems(mine.data?.data);

  const [firstVisible, setFirstVisible] = useState(0);
  // After the items have changed, the index can lie past the end. The lookup then gives undefined,
  // which counts as not seen.
  const isBalanceSeen = items[firstVisible]?.type === 'balance';
  // Depends on the boolean and not on the index, so scrolling between leaves sends nothing. With
  // three leaves before the balance, the event is sent when the index reaches 3, and again only
  // after the balance has been out of first place.
  useEffect(() => {
    if (isBalanceSeen) void trackEvent(HOMESCREENV2_EVENTS.BALANCE_CARD_VIEWED);
  }, [isBalanceSeen, trackEvent]);

  return (
    <HomeSection
      title={t(isTeamMode ? 'label.team_leaves' : 'label.my_leaves')}
      onTitlePress={() => {
        navigation.navigate('LeavesScreen', { user });
        void trackEvent(HomeEvents.LeaveTitleButtonClicked);
      }}
      query={isTeamMode ? team : mine}
      items={items}
      keyExtractor={getKey}
      renderItem={(item, style) => <HomeLeavesSectionItem item={item} containerStyle={style} />}
      renderSkeleton={(style) => (
        <HomeLeavesSectionItemSkeleton isTeamMode={isTeamMode} containerStyle={style} />
      )}
      emptyText={t('no_leaves_current_yet')}
      onFirstVisibleChange={setFirstVisible}
    >
      {children}
    </HomeSection>
  );
}
