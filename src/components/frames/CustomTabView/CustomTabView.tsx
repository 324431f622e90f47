/*
 * Renders a row of tabs and reports a choice only after the underline has slid to it. A press
 * stores the tab in `pressedTab`, which moves the underline at once and starts a timer; when that
 * fires, `arrive` clears `pressedTab` and calls `setSelectedTab`. The caller owns the selection,
 * so the text styles and `aria-selected` stay with the old tab during the slide.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { KeptClear } from '@/design-system/Toast/KeptClear';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { direction } from '@/platform/direction';
import { motion } from '@/platform/motion';

export const CustomTab = { Tab1: 0, Tab2: 1, Tab3: 2 } as const;

/**
 * The title also serves as the React key, so the tabs of one view need different titles.
 */
export type CustomTabItem = {
  /** A translation key, or a text that is shown as it is. */
  title: string;
  /** Marks the tab with a dot. */
  dotColor?: string;
  /** Shown in a bubble when it is above 0. */
  count?: number;
};

type Props = {
  tabs: readonly CustomTabItem[];
  /**
   * Without it the underline rests under the first tab, but no tab is marked as selected.
   */
  selectedTab?: number;
  /**
   * Called when the underline has finished sliding. After two quick presses, that is only for the
   * second tab.
   */
  setSelectedTab: (index: number) => void;
};

/**
 * In milliseconds. The transition and the timer share it, so that the callback comes when the
 * slide ends.
 */
const SLIDE = 150;
const sliding = motion.getTransition(['transform'], SLIDE);

/** Tabs of equal width over an underline that slides to the chosen one. */
export function CustomTabView({ tabs, selectedTab, setSelectedTab }: Props) {
  const { tText } = useTranslation();
  const [pressedTab, setPressedTab] = useState<number>();
  // As an effect event this sees the latest `setSelectedTab` without being a dependency, so a
  // render with a new callback doesn't restart the timer. If the caller doesn't adopt the tab, the
  // underline slides back to `selectedTab`.
  const arrive = useEffectEvent((tab: number) => {
    setPressedTab(undefined);
    setSelectedTab(tab);
  });
  useEffect(() => {
    if (pressedTab === undefined) return undefined;
    const timer = setTimeout(() => arrive(pressedTab), SLIDE);
    // A second press on another tab within the 150 ms cancels the first timer here, and so does
    // unmounting.
    return () => clearTimeout(timer);
  }, [pressedTab]);
  // A percentage in a translation refers to the element's own width, which is that of one tab.
  // With four tabs the element is 25% wide, and index 2 moves it by 200%, to the middle of the
  // row. In right-to-left layouts it starts at the right edge, so it has to move the other way.
  const translateX = `${(pressedTab ?? selectedTab ?? 0) * (direction.isRTL ? -100 : 100)}%`;
  return (
    <KeptClear role="tablist" style={styles.row}>
      {tabs.map(({ title, dotColor, count = 0 }, index) => (
        <Pressable
          key={title}
          role="tab"
          aria-selected={index === selectedTab}
          onPress={() => setPressedTab(index)}
          style={styles.tab}
        >
          <Typography
            variant={index === selectedTab ? 'labelMedium' : 'bodyMedium'}
            appearance={index === selectedTab ? 'primary' : 'tertiary'}
            align="center"
            numberOfLines={2}
            style={styles.title}
          >
            {tText(title)}
          </Typography>
          {count > 0 ? (
            <View style={styles.bubble}>
              <Typography variant="labelSmall">{count}</Typography>
            </View>
          ) : null}
          {dotColor ? <View style={[styles.dot, { backgroundColor: dotColor }]} /> : null}
        </Pressable>
      ))}
      <motion.View
        style={[
          styles.place,
          sliding,
          { width: `${100 / tabs.length}%`, transform: [{ translateX }] },
        ]}
      >
        <View style={styles.line} />
      </motion.View>
    </KeptClear>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    backgroundColor: appColors.WHITE,
    borderBottomWidth: 1,
    borderBottomColor: appColors.BORDER,
  },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 48,
    paddingHorizontal: 4,
  },
  title: { flexShrink: 1 },
  place: { position: 'absolute', bottom: -1, start: 0, paddingHorizontal: '2.5%' },
  line: {
    height: 3,
    borderTopStartRadius: 3,
    borderTopEndRadius: 3,
    backgroundColor: appColors.BLUE,
  },
  dot: { width: 6, height: 6, borderRadius: 3, alignSelf: 'flex-start', marginTop: 14 },
  bubble: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 4,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#E9EBFD',
  },
});
