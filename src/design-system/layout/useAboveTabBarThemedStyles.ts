/*
 * Adds up the tab bar's distance from the screen bottom, its height and a gap, using the current
 * insets, icon size and label line height.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTypographyThemedStyles } from '../styles/useTypographyThemedStyles';
import { useBaseDesignTokens } from '../theme/TokenProvider';
import { layoutPadding } from './layoutConstants';
import { getTabBarBottomPosition, getTabBarHeight, TAB_BAR_BUTTON_ICON_SIZE } from './tabBarLayout';

const GAP = 16;

/**
 * Bottom padding for content that scrolls under the floating tab bar, so that the last rows can be
 * scrolled clear of it.
 */
export function useAboveTabBarThemedStyles() {
  const bottom = getTabBarBottomPosition(useSafeAreaInsets());
  const { tokens } = useBaseDesignTokens();
  const iconSize = tokens.dimensions.sys.icon.size[TAB_BAR_BUTTON_ICON_SIZE];
  // The name includes both values that the callback takes from outside, so styles for different
  // values never share a name.
  return useTypographyThemedStyles(
    `useAboveTabBarThemedStyles-${bottom}-${iconSize}`,
    ({ LabelSmall }) => {
      // With an inset of 34, an icon of 24 and a line of 16: 34 + max(64, 22 + 24 + 2 + 16) + 16 =
      // 114.
      const paddingBottom = bottom + getTabBarHeight(iconSize, LabelSmall.lineHeight) + GAP;
      return StyleSheet.create({
        aboveTabBar: { paddingBottom },
        aboveTabBarHorizontalPT12Grow: {
          paddingBottom,
          paddingHorizontal: layoutPadding,
          paddingTop: 12,
          flexGrow: 1,
        },
      });
    },
  );
}
