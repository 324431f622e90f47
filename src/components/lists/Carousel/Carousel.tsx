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
import { scrollX } from '@/platform/direction/scrollX';
import { SafePart } from '../../messages/SafePart/SafePart';
import { Strip } from '../Strip/Strip';
import { CAROUSEL_GAP } from './homeSharedStyles';
import { type Snapping, useSnapping } from './useSnapping';

type Props<Item> = {
  data: readonly Item[];
  renderItem: (item: Item) => ReactNode;
  keyExtractor: (item: Item) => string;
  /** From one card to the next, where all are equally wide. */
  snapToInterval?: number;
  /** The place of the card at which the row stands, where others may choose it too. */
  index?: number;
  scrollEnabled?: boolean;
  /** The place of the card at which the row has come to rest, whenever it is another one. */
  onFirstVisibleChange?: (index: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** On a phone: the card at which the row rests, the edge of the next one, and one to swipe to. */
const DRAWN_CARDS = 3;

type CardsProps<Item> = Pick<
  Props<Item>,
  'data' | 'renderItem' | 'keyExtractor' | 'snapToInterval'
> & {
  getCard: Snapping['getCard'];
  /** How many are drawn. */
  count: number;
};

/** Apart, so that they aren't drawn anew whenever their row is hidden with its tab or comes back. */
function Cards<Item>({
  data,
  renderItem,
  keyExtractor,
  snapToInterval,
  getCard,
  count,
}: CardsProps<Item>) {
  // From right to left, the row would jump by whatever width is added during a swipe.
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
 * A row of cards that stops at each of them, drawn as far as somebody has swiped. It starts at its
 * beginning again when its `key` changes.
 */
export function Carousel<Item>({
  data,
  renderItem,
  keyExtractor,
  snapToInterval,
  index: chosen = 0,
  scrollEnabled,
  onFirstVisibleChange,
  containerStyle,
  contentContainerStyle,
}: Props<Item>) {
  const snapping = useSnapping(CAROUSEL_GAP, snapToInterval);
  const [count, setCount] = useState(chosen + DRAWN_CARDS);
  const firstVisible = useRef(0);
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const [width, setWidth] = useState(0);

  /** Draws what reaches into the row up to `end`, and some cards to swipe to. */
  const drawUpTo = (end: number, ahead: number) => {
    if (!snapToInterval) return;
    const needed = Math.ceil(end / snapToInterval) + ahead;
    if (needed > count) startTransition(() => setCount(needed));
  };

  // A turned phone or a widened window shows more cards, and can't be swiped without one to swipe to.
  const followWidth = ({ nativeEvent }: LayoutChangeEvent) => {
    setWidth(nativeEvent.layout.width);
    drawUpTo(nativeEvent.layout.width, 1);
  };

  const goTo = useEffectEvent((index: number) => {
    if (!snapToInterval || index === firstVisible.current) return;
    firstVisible.current = index;
    const start = index * snapToInterval;
    drawUpTo(start + width, 1);
    const hidden = data.length * snapToInterval - CAROUSEL_GAP + 2 * layoutPadding - width;
    row.current?.scrollTo({ x: scrollX(Math.min(start, hidden), hidden), animated: false });
  });
  const isMeasured = width > 0;
  // Before the next swipe can come to rest: the row would be pulled back to the last one's card.
  useLayoutEffect(() => {
    if (isMeasured) goTo(chosen);
  }, [chosen, isMeasured]);

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!snapToInterval) return;
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const hidden = contentSize.width - layoutMeasurement.width;
    const offset = scrollX(contentOffset.x, hidden);
    const index = Math.round(offset / snapToInterval);
    if (count < data.length) drawUpTo(offset + layoutMeasurement.width, 2);
    // While the row moves, it may still snap back to the card it came from.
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
        scrollEnabled={scrollEnabled ?? data.length > 1}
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
  // Lets a card be as high as its neighbours.
  card: { flexDirection: 'row' },
});
