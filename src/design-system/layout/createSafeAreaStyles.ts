import { StatusBar, StyleSheet } from 'react-native';
import { layoutPadding } from './layoutConstants';
import { getBottomInset } from './layoutUtils';

type Insets = { top: number; bottom: number };

/**
 * Styles that keep content out of the safe areas. Android may report a top inset of 0 although the
 * status bar covers the window; the height of the status bar is used then.
 */
export function createSafeAreaStyles(insets: Insets, statusBarHeight = StatusBar.currentHeight) {
  const top = insets.top || statusBarHeight;
  const bottom = getBottomInset(insets);
  const sides = { paddingHorizontal: layoutPadding };
  const grow = { flexGrow: 1 };

  return StyleSheet.create({
    paddingTop: { paddingTop: top },
    paddingTopHorizontal: { paddingTop: top, ...sides },
    paddingTopAdd8Horizontal: { paddingTop: (top ?? 0) + 8, ...sides },
    paddingBottom: { paddingBottom: bottom },
    marginBottom: { marginBottom: bottom },
    paddingBottomHorizontal: { paddingBottom: bottom, ...sides },
    paddingBottomHorizontalGrow: { paddingBottom: bottom, ...grow, ...sides },
    paddingBottomHorizontalGrowPT: { paddingBottom: bottom, paddingTop: 12, ...grow, ...sides },
    paddingBottomHorizontalGrowGapPT: {
      paddingBottom: bottom,
      paddingTop: 12,
      gap: 12,
      ...grow,
      ...sides,
    },
    paddingBottomGrow: { paddingBottom: bottom, ...grow },
    bottomPosition: { bottom },
    topPosition: { top },
  });
}

export type SafeAreaStyles = ReturnType<typeof createSafeAreaStyles>;
