/*
 * Puts together the profile page: header, pinned search and tabs, and the matching sections. The
 * hook supplies the sections and the handlers, while this component holds the chosen tab, the
 * query and the measured pin position. One scroll offset is shared by the layout, the top bar, the
 * scroll view and the pinned bar, so that they move together.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { useTopBarHeight } from '@/components/frames/ScreenLayout/useTopBarHeight';
import { ScreenLayoutWithSun } from '@/components/frames/ScreenLayoutWithSun/ScreenLayoutWithSun';
import { TopBarWithBlur } from '@/components/frames/ScreenLayoutWithSun/TopBarWithBlur';
import { SearchBar } from '@/components/lists/SearchBar/SearchBar';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { useTodayDate } from '@/core/clock/todayDateClock';
import { useOTAVersion } from '@/core/device/useOTAVersion';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getPath } from '@/core/telemetry/getPath';
import { buildProfileData } from '@/data/profile/buildProfileData';
import { useViewedEmployee } from '@/data/profile/useViewedEmployee';
import { usePageView } from '@/data/session/usePageView';
import { EmptyState } from '@/design-system/Empty/EmptyState';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { SegmentedTabs } from '@/design-system/SegmentedTabs/SegmentedTabs';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { keyboard } from '@/platform/keyboard';
import { FollowedScrollView, useScrollOffset } from '@/platform/motion/followScroll';
import { PinnedBar } from './PinnedBar';
import { ProfileDetails } from './ProfileDetails';
import { ProfileSection } from './ProfileSection';
import {
  filterSectionsByQuery,
  getProfileTabs,
  getSectionsForTab,
  type ProfileTabId,
} from './profileTabs';
import { useProfileV2 } from './useProfileV2';

/** The signed-in employee's profile, or that of somebody in their team. */
export default function ProfileV2Screen({ route }: ScreenProps<'ProfileScreen'>) {
  const { t } = useTranslation();
  const today = useTodayDate();
  // May be undefined, which is why the page view reads the id with optional chaining.
  const viewed = useViewedEmployee(route.params?.userData);
  usePageView('ProfileScreen', getPath.ProfileScreen, viewed?.id);
  const { sections, isOwnProfile, isSigningOut, onPressItem, getSwitchValue } =
    useProfileV2(viewed);
  const [tabId, setTabId] = useState<ProfileTabId>('all');
  // Kept as typed, with its spaces, so that the search bar shows exactly the input. The text of
  // the empty state trims it.
  const [query, setQuery] = useState('');
  const { appVersion } = useOTAVersion();
  const navigation = useAppNavigation();
  const offset = useScrollOffset();
  const topBarHeight = useTopBarHeight();
  // A style object and not a number, so it can go straight into the scroll view's content style.
  const { paddingBottom } = useSafeAreaStyles();
  // Infinity until the header has been measured, which keeps the bar's cover at opacity 0. With a
  // header of 260, including a top bar of 100, the value becomes 260 - 100 = 160. The cover then
  // fades in from offset 148 to 160, as the fade distance is 12.
  const [pinnedAt, setPinnedAt] = useState(Number.POSITIVE_INFINITY);
  // The tab narrows the sections first and the query then searches what is left, so a row of
  // another tab isn't found. The result is derived on each render instead of being stored, so it
  // follows changes in the sections.
  const shown = filterSectionsByQuery(getSectionsForTab(sections, tabId), query);

  // The sticky index counts the direct children of the scroll view: the header is 0 and the pinned
  // bar is 1. A child added before the bar has to shift that index. Taps persist as "handled", so
  // a row can be pressed while the keyboard is open without a first tap just to close it. The menu
  // button replaces this screen, so going back from there doesn't return to it.
  return (
    <ScreenLayoutWithSun
      offset={offset}
      topBarElement={
        <TopBarWithBlur offset={offset} label={t('profile')}>
          <TopBarButton
            icon={IconEnum.Bars}
            accessibilityLabel={t('label.more')}
            onPress={() => navigation.replace('MoreScreen')}
          />
        </TopBarWithBlur>
      }
    >
      <FollowedScrollView
        onScroll={offset.onScroll}
        scrollEventThrottle={16}
        {...keyboard.closedByDrag}
        keyboardShouldPersistTaps="handled"
        stickyHeaderIndices={[1]}
        contentContainerStyle={paddingBottom}
      >
        <View
          onLayout={({ nativeEvent }) => setPinnedAt(nativeEvent.layout.height - topBarHeight)}
          // The search bar below sticks to the top edge of the screen and therefore has the height
          // of the top bar as padding. The negative margin makes up for that padding.
          style={[styles.header, { paddingTop: topBarHeight, marginBottom: -topBarHeight }]}
        >
          <ProfileDetails profile={buildProfileData(viewed, t, today)} />
        </View>
        <PinnedBar offset={offset} pinnedAt={pinnedAt} topBarHeight={topBarHeight}>
          <SearchBar value={query} onChangeText={setQuery} />
          <SegmentedTabs
            tabs={getProfileTabs(isOwnProfile, t)}
            activeTabId={tabId}
            onChange={setTabId}
          />
        </PinnedBar>
        <View style={styles.sections}>
          {shown.map((section, index) => (
            <Fragment key={section.id}>
              {index > 0 && <Separator />}
              <ProfileSection
                section={section}
                onPressItem={onPressItem}
                getSwitchValue={getSwitchValue}
              />
            </Fragment>
          ))}
          {shown.length === 0 && (
            <EmptyState title={t('label.no_matches_for_value', { value: query.trim() })} />
          )}
          <Typography variant="bodySmall" appearance="tertiary" align="center">
            {`${t('app version')}: ${appVersion}`}
          </Typography>
        </View>
      </FollowedScrollView>
      <LoadingModal loading={isSigningOut} />
    </ScreenLayoutWithSun>
  );
}

/**
 * The gap also applies around the separators, because a fragment adds no view of its own and its
 * children lie directly in this container.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: layoutPadding },
  sections: { gap: 16, paddingHorizontal: layoutPadding, paddingBottom: 16 },
});
