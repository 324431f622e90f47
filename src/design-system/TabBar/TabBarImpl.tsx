/*
 * Renders a strip of tabs with an indicator that is driven by the pager's `position`. Layout
 * events supply the visible width and, for "auto" tabs, their own widths; both go into one
 * `TabStrip`, from which the tab widths, the hidden width and the target offset are computed. An
 * effect scrolls to that offset, and scroll events decide which end fades. Presses on a tab and
 * choices in the overflow list both go through `changeTab`.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import {
  type Animated,
  Keyboard,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type PressableProps,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { TabBarIndicator } from 'react-native-tab-view';
import { scrollX } from '@/platform/direction/scrollX';
import { SCREEN_WIDTH } from '../layout/screenSize';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { KeptClear } from '../Toast/KeptClear';
import { isRTL } from '../utils/constants';
import { TabBarEdges } from './TabBarEdges';
import { TabBarItem } from './TabBarItem';
import { TabBarOverflowTrigger } from './TabBarOverflowTrigger';
import type { TabOptions, TabPressEvent, TabRoute } from './TabOptions';
import {
  EDGE_TOLERANCE,
  getComputedTabWidth,
  getStripPaddings,
  getTabBarWidth,
  getTabEdge,
  getTargetOffset,
  type TabEdge,
  type TabStrip,
} from './tabGeometry';
import { useTabBarThemedStyles } from './useTabBarThemedStyles';

type Props<Route extends TabRoute> = {
  navigationState: { index: number; routes: Route[] };
  options: Partial<Record<string, TabOptions>>;
  /**
   * Counted in pages and fractional during a swipe: 1.5 is halfway between the second and the
   * third tab.
   */
  position: Animated.AnimatedInterpolation<number>;
  jumpTo: (key: string) => void;
  onTabPress?: (event: TabPressEvent<Route>) => void;
  onTabLongPress?: (event: { route: Route }) => void;
  layout?: { width: number; height: number };
  scrollEnabled?: boolean;
  gap?: number;
  /**
   * The `width` in this style applies to every tab. "auto" makes each tab as wide as its content.
   */
  tabStyle?: ViewStyle;
  contentContainerStyle?: ViewStyle;
  style?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  /** Style of the layer in which the indicator moves. */
  indicatorContainerStyle?: StyleProp<ViewStyle>;
  activeColor?: string;
  inactiveColor?: string;
  android_ripple?: PressableProps['android_ripple'];
  bounces?: boolean;
  direction?: 'ltr' | 'rtl';
  testID?: string;
};

/**
 * With fewer tabs the overflow button is left out, however wide they are. From 6 on, at least half
 * a screen width must also be hidden: six tabs of 144 in a bar of 360 make 864, which hides 504.
 */
const OVERFLOW_LIST_TABS = 6;

/**
 * The indicator's layer covers the tabs, so it has to let touches through to them.
 */
const styles = StyleSheet.create({ layer: { pointerEvents: 'none' } });

/** A tab bar that scrolls the active tab into view. The line below the tabs follows the pager. */
export function TabBarImpl<Route extends TabRoute>({
  navigationState,
  options,
  position,
  jumpTo,
  onTabPress,
  onTabLongPress,
  layout: initialLayout = { width: 0, height: 0 },
  scrollEnabled = false,
  gap = 0,
  tabStyle = {},
  contentContainerStyle = {},
  style,
  indicatorStyle,
  indicatorContainerStyle,
  activeColor,
  inactiveColor,
  android_ripple,
  bounces,
  direction = isRTL ? 'rtl' : 'ltr',
  testID,
}: Props<Route>) {
  const { themedStyles, tokens } = useTabBarThemedStyles();
  const { routes, index } = navigationState;
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref and not state, because changing it must not cause another render.
  const isPlaced = useRef(false);
  const [layout, setLayout] = useState(initialLayout);
  // Keyed by route and not by place, so that a width stays with its tab when the routes change
  // their order.
  const [widths, setWidths] = useState<Partial<Record<string, number>>>({});

  const isAuto = tabStyle.width === 'auto';
  const strip: TabStrip = {
    width: layout.width,
    count: routes.length,
    gap,
    ...getStripPaddings(contentContainerStyle, layout.width),
    isScrollable: scrollEnabled,
    tabWidth: tabStyle.width as TabStrip['tabWidth'],
    measured: routes.map(({ key }) => widths[key]),
  };
  const stripWidth = getTabBarWidth(strip);
  // The width that scrolling can reveal, which is also the largest scroll offset. It is 0 while
  // the bar can't scroll or has no width yet, and that switches off the scrolling effect, the
  // fades and the overflow button.
  const hidden = scrollEnabled && layout.width ? Math.max(0, stripWidth - layout.width) : 0;
  // Five tabs of 144 in a bar of 360: the middle of the tab at index 2 is at 288 + 72 = 360, so
  // the offset is 360 - 180 = 180.
  const target = getTargetOffset(strip, index);
  const [edge, setEdge] = useState<TabEdge>('leading');
  // An "auto" tab's position depends on the widths before it, so the tabs up to the active one
  // must be measured. Later tabs count as 0 until they report, which can limit the target too
  // early; their widths then change `target` or `hidden` and the effect scrolls again.
  const isMeasured =
    layout.width > 0 && (!isAuto || strip.measured.slice(0, index + 1).every(Boolean));

  // Scrolling by hand changes none of the dependencies, so the effect doesn't pull the strip back
  // until the active tab or the geometry changes.
  useEffect(() => {
    if (!hidden || !isMeasured) return;
    // The first scroll isn't animated.
    list.current?.scrollTo({ x: scrollX(target, hidden), animated: isPlaced.current });
    isPlaced.current = true;
  }, [hidden, isMeasured, target]);

  // Attached to the view around the list, so it reports the visible width and not that of the
  // content. Returning the last object for an unchanged size lets React skip the update.
  const measureStrip = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    setLayout((last) =>
      last.width === width && last.height === height ? last : { width, height },
    );
  };
  // Several tabs can report before the next render. Each updater starts from the latest state, so
  // no width overwrites that of another tab.
  const measureTab = (key: string, { nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    setWidths((last) => (last[key] === width ? last : { ...last, [key]: width }));
  };
  // The offset goes through `scrollX` like the one in the effect, because `getTabEdge` counts from
  // the leading end. With 360 of 720 visible, 0 gives 'leading', 180 gives null and 357 gives
  // 'trailing'.
  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = scrollX(nativeEvent.contentOffset.x, hidden);
    setEdge(getTabEdge(offset, layout.width, stripWidth));
  };
  // The callback comes first, so that it can stop the rest: after `preventDefault` the keyboard
  // stays open and the pager stays where it is. It must do so synchronously, because the flag is
  // read as soon as it returns. This also runs for the tab that is already active.
  const changeTab = (route: Route) => {
    const event: TabPressEvent<Route> = {
      route,
      defaultPrevented: false,
      // Writes to the captured `event` and not to `this`, so it still works when a handler takes
      // the function out of the event.
      preventDefault: () => {
        event.defaultPrevented = true;
      },
    };
    onTabPress?.(event);
    if (event.defaultPrevented) return;
    // Done here instead of by the navigator, which would also close the keyboard of another screen
    // while the tabs are hidden behind it.
    Keyboard.dismiss();
    jumpTo(route.key);
  };

  return (
    <KeptClear style={[layoutSharedStyles.row, themedStyles.track]}>
      <View
        onLayout={measureStrip}
        style={[layoutSharedStyles.flex, layoutSharedStyles.overflowHidden, style]}
      >
        <ScrollView
          ref={list}
          horizontal
          accessibilityRole="tablist"
          testID={testID}
          scrollEnabled={scrollEnabled}
          bounces={bounces}
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          overScrollMode="never"
          scrollsToTop={false}
          scrollEventThrottle={16}
          onScroll={followScroll}
          contentContainerStyle={[layoutSharedStyles.flexGrow, { gap }, contentContainerStyle]}
        >
          {routes.map((route, place) => (
            <TabBarItem
              {...options[route.key]}
              key={route.key}
              route={route}
              navigationState={navigationState}
              position={position}
              activeColor={activeColor}
              inactiveColor={inactiveColor}
              android_ripple={android_ripple}
              defaultTabWidth={
                isAuto || !layout.width ? undefined : getComputedTabWidth(strip, place)
              }
              // Until the bar is measured, flexbox gives the tabs the same widths, so that they
              // don't move afterwards.
              style={[!isAuto && !layout.width && layoutSharedStyles.flex, tabStyle]}
              onLayout={isAuto ? (event) => measureTab(route.key, event) : undefined}
              onPress={() => changeTab(route)}
              onLongPress={() => onTabLongPress?.({ route })}
            />
          ))}
          {isMeasured ? (
            <View style={[StyleSheet.absoluteFill, styles.layer, indicatorContainerStyle]}>
              <TabBarIndicator
                position={position}
                layout={layout}
                navigationState={navigationState}
                jumpTo={jumpTo}
                direction={direction}
                width={isAuto ? 'auto' : getComputedTabWidth(strip, index)}
                getTabWidth={(place) => getComputedTabWidth(strip, place)}
                gap={gap}
                style={[
                  themedStyles.indicator,
                  indicatorStyle,
                  { start: strip.paddingStart, end: strip.paddingEnd },
                ]}
              />
            </View>
          ) : null}
        </ScrollView>
        {hidden > EDGE_TOLERANCE ? (
          <TabBarEdges edge={edge} color={tokens.colors.sys.bg.primary} />
        ) : null}
      </View>
      {routes.length >= OVERFLOW_LIST_TABS && hidden >= SCREEN_WIDTH / 2 ? (
        <TabBarOverflowTrigger
          routes={routes}
          options={options}
          currentIndex={index}
          changeIndex={changeTab}
        />
      ) : null}
    </KeptClear>
  );
}
