/*
 * Lays out home as one scroll view under a blurred top bar: greeting, time tracker, inbox banner,
 * quick actions and then the sections. A single scroll offset is shared by the layout, the bar and
 * its label, so that they all follow the same movement. Pulling down reloads the data and raises a
 * counter, which `HomeSections` turns into a new visit, in which sections may appear or disappear
 * again.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTopBarHeight } from '@/components/frames/ScreenLayout/useTopBarHeight';
import { AnimatedLabelByScroll } from '@/components/frames/ScreenLayoutWithSun/AnimatedLabelByScroll';
import { ScreenLayoutWithSun } from '@/components/frames/ScreenLayoutWithSun/ScreenLayoutWithSun';
import { TopBarNotificationsButton } from '@/components/frames/ScreenLayoutWithSun/TopBarNotificationsButton';
import { TopBarWithBlur } from '@/components/frames/ScreenLayoutWithSun/TopBarWithBlur';
import { QuickActionsSection } from '@/components/lists/QuickActions/QuickActionsSection';
import { RefreshControl } from '@/components/lists/RefreshControl/RefreshControl';
import { useAppRestoredFromBackground } from '@/core/appState/appStateRestore';
import { QueryKeys } from '@/core/query/QueryKeys';
import { getPath } from '@/core/telemetry/getPath';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useAboveTabBarThemedStyles } from '@/design-system/layout/useAboveTabBarThemedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { FollowedScrollView, useScrollOffset } from '@/platform/motion/followScroll';
import { HomeSections } from './HomeSections';
import { InboxBanner } from './InboxSection/InboxBanner';
import { TimeTrackerCard } from './TimeTracker/TimeTrackerCard';
import { useGreeting } from './useGreeting';
import { useHomeNotifications } from './useHomeNotifications';
import { useHomeRefreshHandler } from './useHomeRefreshHandler';

export default function HomeScreenV3() {
  usePageView(
    'HomeScreen',
    getPath.HomeScreenPath,
    useCurrentUser((user) => user?.id),
  );
  useHomeNotifications();
  const queryClient = useQueryClient();
  // Marks the punch restriction as stale when the app returns from the background, so that a
  // mounted query loads it again. With `cancelRefetch: false`, a request that is already running
  // is kept instead of being cancelled and started anew.
  useAppRestoredFromBackground(
    () =>
      void queryClient.invalidateQueries(
        { queryKey: QueryKeys.location.punchRestriction() },
        { cancelRefetch: false },
      ),
    undefined,
    { enableLogging: true },
  );
  const greeting = useGreeting();
  const reload = useHomeRefreshHandler();
  // Only a change of this number matters, not its value. `HomeSections` adds it to its own count
  // of turns: 3 turns and 1 pull give visit 4, and the next pull gives visit 5. It must never be
  // reset, since a sum that was used before could pass for the same visit.
  const [pulls, setPulls] = useState(0);
  // Raises the count right after the reload has started, without waiting for its end, so that the
  // sections begin their new visit while the queries load. What `reload` returned is passed on to
  // `RefreshControl`.
  const refresh = () => {
    const reading = reload();
    setPulls((count) => count + 1);
    return reading;
  };
  const offset = useScrollOffset();
  // Needed twice: as the top padding, so that the greeting starts below the bar, and as the offset
  // of the refresh indicator, which would otherwise appear behind the bar.
  const topBarHeight = useTopBarHeight();
  const { themedStyles } = useAboveTabBarThemedStyles();

  return (
    <ScreenLayoutWithSun
      offset={offset}
      topBarElement={
        <TopBarWithBlur
          offset={offset}
          hideBackButton
          labelElement={<AnimatedLabelByScroll offset={offset}>{greeting}</AnimatedLabelByScroll>}
        >
          <TopBarNotificationsButton />
        </TopBarWithBlur>
      }
    >
      <FollowedScrollView
        onScroll={offset.onScroll}
        scrollEventThrottle={16}
        refreshControl={<RefreshControl onRefresh={refresh} progressViewOffset={topBarHeight} />}
        contentContainerStyle={[
          styles.content,
          themedStyles.aboveTabBar,
          { paddingTop: topBarHeight },
        ]}
      >
        <Typography variant="headlineMedium" align="center" style={styles.inset}>
          {greeting}
        </Typography>
        <TimeTrackerCard containerStyle={styles.inset} />
        <InboxBanner />
        <QuickActionsSection />
        <HomeSections pulls={pulls} />
      </FollowedScrollView>
    </ScreenLayoutWithSun>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24 },
  inset: { marginHorizontal: layoutPadding },
});
