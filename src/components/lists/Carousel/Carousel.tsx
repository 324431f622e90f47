import {
  type ComponentRef,
  type ReactNode,
  startTransition,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { SCREEN_WIDTH } from '@/design-system/layout/screenSize';
import { scrollX } from '@/platform/direction/scrollX';
import { SafePart } from '../../messages/SafePart/SafePart';
import { Strip } from '../Strip/Strip';
import { CAROUSEL_GAP } from './homeSharedStyles';
import { useHeldLength } from './useHeldLength';
import { type Snapping, useSnapping } from './useSnapping';

type Props<Item> = {
  data: readonly Item[];
  renderItem: (item: Item) => ReactNode;
  keyExtractor: (item: Item) => string;
  /** Distance from the start of one card to that of the next, when all have the same width. */
  snapToInterval?: number;
  /** Index of the first visible card, when the parent can change it too. */
  index?: number;
  scrollEnabled?: boolean;
  /** While this is true, a row at its first card also shows cards that are added before that one. */
  staysAtStart?: boolean;
  /** Called with the index of the first visible card when the row has stopped at another one. */
  onFirstVisibleChange?: (index: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * On a phone: the first visible card, the next one, whose edge is visible, and one more to swipe
 * to.
 */
const DRAWN_CARDS = 3;

type CardsProps<Item> = Pick<
  Props<Item>,
  'data' | 'renderItem' | 'keyExtractor' | 'snapToInterval'
> & {
  getCard: Snapping['getCard'];
  /** How many cards are rendered. */
  count: number;
};

/** A component of its own, so that the cards don't re-render when their tab is hidden or shown. */
function Cards<Item>({
  data,
  renderItem,
  keyExtractor,
  snapToInterval,
  getCard,
  count,
}: CardsProps<Item>) {
  // Cards that aren't rendered yet take up their width already: right to left, the row would jump
  // when it grows during a swipe.
  const place = { width: (snapToInterval ?? 0) - CAROUSEL_GAP };
  return data.map((item, index) => {
    const card = getCard(index);
    const isDrawn = !snapToInterval || index < count;
    return (
      <View key={keyExtractor(item)} {...card} style={[styles.card, !isDrawn && place, card.style]}>
        {isDrawn ? <SafePart subject={item} draw={() => renderItem(item)} /> : null}
      </View>
    );
  });
}

/**
 * A row of cards that snaps to each of them. Cards are rendered as far as somebody has swiped. Give
 * it another `key` to start again at the first card.
 */
export function Carousel<Item>({
  data: loaded,
  renderItem,
  keyExtractor,
  snapToInterval,
  index: chosen = 0,
  scrollEnabled,
  staysAtStart = false,
  onFirstVisibleChange,
  containerStyle,
  contentContainerStyle,
}: Props<Item>) {
  const snapping = useSnapping(CAROUSEL_GAP, snapToInterval);
  const [count, setCount] = useState(chosen + DRAWN_CARDS);
  const { shownLength, followMove } = useHeldLength(loaded.length);
  const data = shownLength < loaded.length ? loaded.slice(0, shownLength) : loaded;
  const firstVisible = useRef(0);
  /** The distance from its start at which the row rests, or will rest after a swipe. */
  const aim = useRef(0);
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const [width, setWidth] = useState(0);

  /** Renders the cards up to the offset `end`, and `ahead` more to swipe to. */
  const drawUpTo = (end: number, ahead: number) => {
    if (!snapToInterval) return;
    const needed = Math.ceil(end / snapToInterval) + ahead;
    if (needed > count) startTransition(() => setCount(needed));
  };

  // After the phone was turned or the window widened, more cards are visible, and one more is
  // needed to swipe to.
  const followWidth = ({ nativeEvent }: LayoutChangeEvent) => {
    setWidth(nativeEvent.layout.width);
    drawUpTo(nativeEvent.layout.width, 1);
  };

  const scrollTo = (start: number, interval: number) => {
    const hidden = data.length * interval - CAROUSEL_GAP + 2 * layoutPadding - width;
    row.current?.scrollTo({ x: scrollX(Math.min(start, hidden), hidden), animated: false });
  };

  const goTo = useEffectEvent((index: number) => {
    if (!snapToInterval || index === firstVisible.current) return;
    firstVisible.current = index;
    const start = index * snapToInterval;
    drawUpTo(start + width, 1);
    scrollTo(start, snapToInterval);
  });
  // In a browser, a hidden screen has a width of 0 and can't be scrolled.
  const isMeasured = width > 0;
  const reached = useRef(0);
  // A layout effect, because a swipe may end before a later effect runs: the row would then jump
  // back to the previous card.
  useLayoutEffect(() => {
    if (!isMeasured || reached.current === chosen) return;
    reached.current = chosen;
    goTo(chosen);
  }, [chosen, isMeasured]);

  // A browser ends a swipe when the row's screen is hidden, and leaves the row between two cards.
  const endSwipe = useEffectEvent(() => {
    if (!snapToInterval || aim.current === 0) return;
    drawUpTo(aim.current + width, 1);
    scrollTo(aim.current, snapToInterval);
  });
  useLayoutEffect(() => {
    if (isMeasured) endSwipe();
  }, [isMeasured]);

  // A browser keeps the card in view before which others are added.
  const showAdded = useEffectEvent(() => {
    if (snapToInterval && staysAtStart && firstVisible.current === 0) scrollTo(0, snapToInterval);
  });
  const firstKey = data[0] === undefined ? undefined : keyExtractor(data[0]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when another card is the first
  useLayoutEffect(() => showAdded(), [firstKey]);

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!snapToInterval) return;
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // When its screen is hidden, a browser reports the row as scrolled to its start.
    if (layoutMeasurement.width === 0) return;
    const hidden = contentSize.width - layoutMeasurement.width;
    const offset = scrollX(contentOffset.x, hidden);
    const index = Math.round(offset / snapToInterval);
    aim.current = Math.abs(offset - hidden) < 2 ? hidden : index * snapToInterval;
    followMove();
    if (count < data.length) drawUpTo(offset + layoutMeasurement.width, 2);
    // A row that still moves may snap back to the card where the swipe began.
    const isAtRest = Math.abs(offset - Math.min(index * snapToInterval, hidden)) < 2;
    if (!isAtRest || index === firstVisible.current) return;
    firstVisible.current = index;
    onFirstVisibleChange?.(index);
  };

  return (
    <View style={containerStyle}>
      <Strip
        {...snapping.strip}
        ref={row}
        // A single card is as wide as the window was at the start.
        scrollEnabled={scrollEnabled ?? (data.length > 1 || (isMeasured && width < SCREEN_WIDTH))}
        decelerationRate="fast"
        disableIntervalMomentum
        scrollEventThrottle={16}
        onLayout={followWidth}
        onScroll={followScroll}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      >
        <Cards
          data={data}
          renderItem={renderItem}
          keyExtractor={keyExtractor}
          snapToInterval={snapToInterval}
          getCard={snapping.getCard}
          count={count}
        />
      </Strip>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: layoutPadding, gap: CAROUSEL_GAP },
  // Makes every card as high as the highest one.
  card: { flexDirection: 'row' },
});
