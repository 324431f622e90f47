/*
 * Draws one pressable per entry of `tabs` and marks the one whose position equals the navigator's
 * current index. A press on an ordinary tab goes to `pressTab` with the navigator's props and that
 * position, while the `NewRequestScreen` entry opens the global request modal and leaves the
 * navigator alone. The bar holds no state of its own: the selection comes from the navigator, and
 * the dot on the requests tab from the app's store.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store/useAppSelector';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { normalize } from '@/design-system/text/normalize';
import type { TabBarProps } from '@/navigation/tabs/createTabNavigator';
import { pressTab } from '@/navigation/tabs/pressTab';
import { useGlobalRequestModalStore } from '../start/useGlobalRequestModalStore';
import { fontSizes } from '../widgets/fontSizes';
import type { BottomTab } from './getBottomTabs';

/**
 * Positions in `tabs` must match the navigator's, because the same index is compared with its
 * state and passed to `pressTab`.
 */
type Props = TabBarProps & { tabs: readonly BottomTab[] };

/** The tab bar. Its entry in the middle, if any, starts a new request. */
export function TabBar({ tabs, ...navigator }: Props) {
  const { theme } = useAppContext();
  const { bottom } = useSafeAreaInsets();
  const { setIsModalOpen } = useGlobalRequestModalStore();
  // A missing response, a missing count and a count of 0 all give `false`, so the dot shows only
  // once there is something to count.
  const isActionAwaited = useAppSelector(
    ({ attendanceRequest }) => !!attendanceRequest.requests_statics.data?.actions_count?.counts,
  );
  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: bottom }]}>
      {tabs.map(({ name, label, icon }, index) => {
        // This entry returns early with the role of a button, not a tab: it opens a modal, so it
        // has no selected state to announce.
        if (name === 'NewRequestScreen') {
          return (
            <Pressable
              key={name}
              role="button"
              aria-label={label}
              onPress={() => setIsModalOpen(true)}
              style={styles.tab}
            >
              <IconCreator
                Icon={icon}
                size={22}
                color={theme.WHITE}
                style={[styles.newRequest, { backgroundColor: theme.PRIMARY700 }]}
              />
            </Pressable>
          );
        }
        // The new request entry takes up a position too. When it is third in the list, the
        // requests tab after it has index 3 and is selected when the navigator's index is 3.
        const isSelected = index === navigator.state.index;
        const color = isSelected ? theme.WATER_BLUE : appColors.GrayModern400;
        return (
          <Pressable
            key={name}
            role="tab"
            aria-label={label}
            aria-selected={isSelected}
            onPress={() => pressTab(navigator, index)}
            style={styles.tab}
          >
            <View>
              <IconCreator Icon={icon} size={22} color={color} />
              {name === 'RequestsTabsScreen' && isActionAwaited ? (
                <View testID="requests-dot" style={styles.dot} />
              ) : null}
            </View>
            <CustomText text={label} numberOfLines={1} style={[styles.label, { color }]} />
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The bar has a least height instead of a fixed one, so it can grow with the bottom inset: 2 of
 * top padding, 49 for a tab and an inset of 34 already need 85.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    minHeight: normalize(68),
    paddingTop: 2,
    backgroundColor: appColors.WHITE,
  },
  // Tabs with longer names are wider.
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 49,
    paddingHorizontal: 2,
  },
  label: { ...fontSizes.regular12, textAlign: 'center' },
  newRequest: { padding: 10, borderRadius: 100 },
  dot: {
    position: 'absolute',
    top: 0,
    end: -4,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: appColors.RED,
  },
});
