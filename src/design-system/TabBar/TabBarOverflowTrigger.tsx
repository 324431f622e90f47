/*
 * Shows the button for the list of all tabs and decides whether that list is open. A press
 * measures the button and stores a placement computed from it; the list is mounted as long as a
 * placement is stored. A chosen route goes straight to `changeIndex`.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenLeave } from '@/core/navigation/useScreenLeave';
import { t } from '@/i18n/i18n';
import { Pressable } from '@/platform/pressable';
import { Icon } from '../Icon/Icon';
import { IconEnum } from '../Icon/IconEnum';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../layout/screenSize';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { HIT_SLOP, isRTL } from '../utils/constants';
import { getOverflowPlacement, type OverflowPlacement } from './overflowPlacement';
import { TabBarOverflowList } from './TabBarOverflowList';
import type { TabOptions, TabRoute } from './TabOptions';
import { useTabBarThemedStyles } from './useTabBarThemedStyles';

type Props<Route extends TabRoute> = {
  routes: Route[];
  options: Partial<Record<string, TabOptions>>;
  currentIndex: number;
  changeIndex: (route: Route) => void;
};

const styles = StyleSheet.create({ pressed: { opacity: 0.4 } });

export function TabBarOverflowTrigger<Route extends TabRoute>({
  changeIndex,
  ...tabs
}: Props<Route>) {
  const { themedStyles } = useTabBarThemedStyles();
  const { top: topInset } = useSafeAreaInsets();
  const trigger = useRef<ComponentRef<typeof View>>(null);
  // Doubles as the open state, so the list can't be shown without a position.
  const [placement, setPlacement] = useState<OverflowPlacement>();

  const close = () => setPlacement(undefined);
  // The flag is true only while the list is open. Closing this way unmounts the list at once,
  // without its fade-out.
  useScreenLeave(close, placement !== undefined);

  // Measures on every press, because scrolling the page around the button moves it in the window
  // without a layout event.
  const open = () => {
    const screen = { width: SCREEN_WIDTH, height: SCREEN_HEIGHT, topInset, isRTL };
    // Without a button to measure, the menu goes 16 points from the end and 16 below the top
    // inset, with at most half the screen's width and height.
    if (!trigger.current) return setPlacement(getOverflowPlacement(null, screen));
    // The list appears once the callback has run. A button 40 wide at x 300 on a screen of 360
    // gives an `end` of 20 in a left-to-right layout.
    trigger.current.measureInWindow((x, y, width) =>
      setPlacement(getOverflowPlacement({ x, y, width }, screen)),
    );
  };

  return (
    <>
      <Pressable
        ref={trigger}
        accessibilityRole="button"
        accessibilityLabel={t('screen_reader.all_tabs')}
        hitSlop={HIT_SLOP}
        onPress={open}
        style={({ pressed }) => [
          layoutSharedStyles.center,
          themedStyles.trigger,
          pressed && styles.pressed,
        ]}
      >
        <Icon
          icon={IconEnum.Ellipsis}
          size={null}
          appearance={null}
          style={themedStyles.triggerIcon}
        />
      </Pressable>
      {placement ? (
        <TabBarOverflowList
          {...tabs}
          placement={placement}
          onChoose={changeIndex}
          onClose={close}
        />
      ) : null}
    </>
  );
}
