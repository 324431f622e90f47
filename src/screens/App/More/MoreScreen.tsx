/*
 * Puts together the menu: profile, search, quick actions and the items that match the search.
 * Flags decide which items exist, the query then narrows them, and a press goes to the shared
 * `open` function. The scroll position is shared as well, between the scroll view and the layout
 * and top bar around it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { useTopBarHeight } from '@/components/frames/ScreenLayout/useTopBarHeight';
import { ScreenLayoutWithSun } from '@/components/frames/ScreenLayoutWithSun/ScreenLayoutWithSun';
import { TopBarWithBlur } from '@/components/frames/ScreenLayoutWithSun/TopBarWithBlur';
import { QuickActionsSection } from '@/components/lists/QuickActions/QuickActionsSection';
import { SearchBar } from '@/components/lists/SearchBar/SearchBar';
import { useTodayDate } from '@/core/clock/todayDateClock';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { buildProfileData } from '@/data/profile/buildProfileData';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useMoreScreenFlags } from '@/data/session/useMoreScreenFlags';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { keyboard } from '@/platform/keyboard';
import { FollowedScrollView, useScrollOffset } from '@/platform/motion/followScroll';
import { EverythingSection } from './EverythingSection';
import { filterMoreItems, getEverythingItems } from './everythingItems';
import { ProfileContent } from './ProfileContent';
import { useOpenEverythingItem } from './useOpenEverythingItem';

/** The menu that covers the tabs. It opens the employee's own profile and the main screens. */
export default function MoreScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const user = useCurrentUser();
  const today = useTodayDate();
  const flags = useMoreScreenFlags();
  // The raw text is kept. The quick actions disappear with the first character, even a space,
  // because they are compared with an exact empty string.
  const [query, setQuery] = useState('');
  // Accepts the item ids and also 'profile', so it can be passed directly as `onPressItem` and
  // serve the profile button too.
  const open = useOpenEverythingItem();
  // The scroll view reports to this object through `onScroll`, and the layout and the top bar
  // receive the same one. With separate offsets they wouldn't follow this list.
  const offset = useScrollOffset();
  // Used as top padding inside the scroll view, so the content starts below the bar but can scroll
  // beneath it. With a bar of 56, the content starts at 64.
  const topBarHeight = useTopBarHeight();
  const { paddingBottomGrow } = useSafeAreaStyles();

  // `keyboardShouldPersistTaps` lets a card react to the first tap while the keyboard is open,
  // instead of that tap only closing the keyboard. The close button checks `canGoBack` first, so
  // it does nothing when there is no screen to return to.
  return (
    <ScreenLayoutWithSun
      offset={offset}
      topBarElement={
        <TopBarWithBlur offset={offset} label={t('label.more')} hideBackButton>
          <TopBarButton
            icon={IconEnum.Xmark}
            accessibilityLabel={t('label.close')}
            onPress={() => navigation.canGoBack() && navigation.goBack()}
          />
        </TopBarWithBlur>
      }
    >
      <FollowedScrollView
        onScroll={offset.onScroll}
        scrollEventThrottle={16}
        {...keyboard.closedByDrag}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[paddingBottomGrow, { paddingTop: topBarHeight + 8 }]}
      >
        <View style={styles.content}>
          <ProfileContent
            profile={buildProfileData(user, t, today)}
            onPressFullProfile={() => open('profile')}
          />
          <SearchBar value={query} onChangeText={setQuery} />
          {query === '' && <QuickActionsSection containerStyle={styles.quickActions} />}
          <EverythingSection
            items={filterMoreItems(getEverythingItems(flags, t), query)}
            query={query}
            onPressItem={open}
          />
        </View>
      </FollowedScrollView>
    </ScreenLayoutWithSun>
  );
}

/**
 * The negative margin must stay equal to the horizontal padding of `content`, which it cancels
 * out.
 */
const styles = StyleSheet.create({
  content: { gap: 20, paddingHorizontal: layoutPadding, paddingBottom: 24 },
  // The cards scroll sideways up to the edges of the screen.
  quickActions: { marginHorizontal: -layoutPadding },
});
