/*
 * Shows the tabs as a menu in a portal. It fades in after mounting; choosing a row, pressing
 * beside the menu and going back all run `leave`, which fades it out and calls `onClose`
 * afterwards. The parent has to unmount it then, because the component only turns transparent and
 * its layer would still cover the screen.
 */
import { Portal } from '@gorhom/portal';
import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { focus } from '@/platform/focus';
import { lifecycle } from '@/platform/lifecycle';
import { motion } from '@/platform/motion';
import { Icon } from '../Icon/Icon';
import { IconEnum } from '../Icon/IconEnum';
import { Typography } from '../Typography/Typography';
import { PORTAL_HOST } from '../utils/constants';
import type { OverflowPlacement } from './overflowPlacement';
import type { TabOptions, TabRoute } from './TabOptions';
import { useTabBarThemedStyles } from './useTabBarThemedStyles';

type Props<Route extends TabRoute> = {
  routes: Route[];
  options: Partial<Record<string, TabOptions>>;
  currentIndex: number;
  placement: OverflowPlacement;
  onChoose: (route: Route) => void;
  onClose: () => void;
};

/**
 * Serves both the transition and the delay before `onClose`. With a shorter delay the fade-out
 * would be cut off.
 */
const FADE_MS = 200;
const fading = motion.getTransition(['opacity'], FADE_MS);

const styles = StyleSheet.create({
  list: { position: 'absolute', borderRadius: 10, boxShadow: '0px 0px 5px #00000025' },
  content: { padding: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 12,
    gap: 8,
  },
});

/** A menu with all tabs of a long tab bar, laid over the whole screen. */
export function TabBarOverflowList<Route extends TabRoute>({
  routes,
  options,
  currentIndex,
  placement,
  onChoose,
  onClose,
}: Props<Route>) {
  const { themedStyles, tokens } = useTabBarThemedStyles();
  const { text, icon } = tokens.colors.comp.tabs.content;
  const layer = useRef<ComponentRef<typeof View>>(null);
  // False for the first frame, so that the fade-in has a start.
  const [isIn, setIsIn] = useState(false);
  // Cancelling the frame keeps a menu that is unmounted at once from setting its state afterwards.
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsIn(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  // Only starts the fade-out and leaves the unmounting to `onClose`. Calling that at once would
  // remove the menu before the fade could be seen.
  const leave = () => {
    setIsIn(false);
    setTimeout(onClose, FADE_MS);
  };
  // Lets the back handler below be registered once and still call the `leave` of the latest
  // render, with the current `onClose`.
  const close = useEffectEvent(leave);
  // Runs after mounting, when the ref is set. Whatever `focus.enter` returns becomes the cleanup
  // of the effect.
  useEffect(() => focus.enter(layer.current), []);
  useEffect(
    () =>
      lifecycle.onBackPress(() => {
        close();
        return true;
      }),
    [],
  );
  return (
    <Portal hostName={PORTAL_HOST}>
      <View ref={layer} role="menu" style={StyleSheet.absoluteFill}>
        <motion.View style={[StyleSheet.absoluteFill, fading, { opacity: isIn ? 1 : 0 }]}>
          <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={leave} />
          <ScrollView
            style={[styles.list, themedStyles.list, placement]}
            contentContainerStyle={styles.content}
          >
            {routes.map((route, index) => {
              const isCurrent = index === currentIndex;
              // A route without options still gets a row, only without label and icon. The empty
              // object keeps the destructuring from throwing.
              const { labelText, icon: renderIcon } = options[route.key] ?? {};
              return (
                <Pressable
                  key={route.key}
                  accessibilityRole="menuitem"
                  aria-current={isCurrent}
                  style={styles.row}
                  onPress={() => {
                    // The tab changes before the fade starts, so the new page can already appear
                    // below the closing menu. The menu also closes when a handler prevents the
                    // change, since `onChoose` reports nothing back.
                    onChoose(route);
                    leave();
                  }}
                >
                  {({ pressed }) => {
                    const state = isCurrent ? 'selected' : 'default';
                    // Being pressed takes precedence over being selected, for the icon and for the
                    // text below.
                    const color = icon[pressed ? 'pressed' : state];
                    return (
                      <>
                        {renderIcon?.({ focused: isCurrent, color, size: 24, route })}
                        <Typography
                          variant="labelMedium"
                          style={{ color: text[pressed ? 'pressed' : state] }}
                        >
                          {labelText}
                        </Typography>
                        {isCurrent ? (
                          <Icon icon={IconEnum.Check} size={4} style={{ color }} />
                        ) : null}
                      </>
                    );
                  }}
                </Pressable>
              );
            })}
          </ScrollView>
        </motion.View>
      </View>
    </Portal>
  );
}
