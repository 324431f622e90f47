/*
 * Turns a query and its rows into one section of home: a header above placeholders, cards, a
 * failure or an empty text. The decisions are applied to the rows first, because `useSectionRoom`
 * needs to know whether any are left before it settles the section's visibility for this visit.
 * The measured height feeds two hooks: one keeps the section from getting lower, the other keeps
 * the page from getting shorter once the section has gone. Sections below are nested as
 * `children`, so that they learn through a context whether something above may still move them.
 */
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Carousel } from '@/components/lists/Carousel/Carousel';
import {
  getCarouselItemStyle,
  homeCarouselToInterval,
  homeSharedStyles,
} from '@/components/lists/Carousel/homeSharedStyles';
import { DecidedCell } from '@/components/lists/Decisions/DecidedCell';
import { type RowDecisions, useDecidedRows } from '@/components/lists/Decisions/useDecidedRows';
import { Typography } from '@/design-system/Typography/Typography';
import { SectionFailure, type SectionQuery } from './SectionFailure';
import { SectionHeader, type SectionHeaderProps } from './SectionHeader';
import { SectionNotice } from './SectionNotice';
import { useHighest } from './useHighest';
import { useIsPulled } from './useIsPulled';
import { useLostHeight } from './useLostHeight';
import { AwaitedAboveContext, useSectionRoom } from './useSectionRoom';

/**
 * `isAwaited` is left out because the section sets it itself, from `AwaitedAboveContext`.
 */
type Props<Item> = Omit<SectionHeaderProps, 'isAwaited'> & {
  query: SectionQuery;
  /** The loaded rows of the query. */
  items: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item, style: ViewStyle) => ReactNode;
  /** For cards that can be decided on. */
  decisions?: RowDecisions<Item>;
  renderSkeleton: (style: ViewStyle) => ReactNode;
  /** Shown when the last card has gone while the section was visible. */
  emptyText: string;
  onFirstVisibleChange?: (index: number) => void;
  /** The sections below, which move when this one appears or disappears. */
  children?: ReactNode;
};

/**
 * The values serve only as keys, which `String` turns into '1' and '2'.
 */
const PLACEHOLDERS = [1, 2];

/**
 * A title with a row of cards, for every state of the query. Without cards the section is hidden. A
 * failure is shown, because a hidden section would mean that there is nothing.
 */
export function HomeSection<Item>({
  query,
  items: loaded,
  keyExtractor,
  renderItem,
  decisions,
  renderSkeleton,
  emptyText,
  onFirstVisibleChange,
  children,
  ...header
}: Props<Item>) {
  // While the first load is running, `undefined` is passed instead of the empty list, so that "not
  // known yet" stays apart from "no rows".
  const { rows: items, getOutcome } = useDecidedRows(
    { rows: query.isLoading ? undefined : loaded },
    decisions,
  );
  const isAwaitedAbove = useContext(AwaitedAboveContext);
  const { hasRoom, isAwaited } = useSectionRoom(query, items.length === 0);
  const { measure, lostHeight } = useLostHeight(hasRoom);
  const isPulled = useIsPulled(query.isFetching);
  // Placeholders also cover cards that are already loaded while a section above is awaited.
  // Otherwise somebody could press a card just as it moves.
  const hasPlaceholders = isAwaitedAbove || query.isLoading;
  // The flag keeps the heights of placeholders and notices out of `highest`, which stands for
  // cards only.
  const { highest, follow } = useHighest(!hasPlaceholders && items.length > 0);

  // The order of the cases matters. Cards come before the failure, so rows that are already loaded
  // stay visible when a reload fails. The empty text is reached only without placeholders, cards
  // and error.
  const renderContent = () => {
    if (hasPlaceholders) {
      return (
        <Carousel
          data={PLACEHOLDERS}
          keyExtractor={String}
          renderItem={() => renderSkeleton(homeSharedStyles.listItem)}
          containerStyle={styles.row}
        />
      );
    }
    if (items.length > 0) {
      return (
        <Carousel
          data={items}
          keyExtractor={keyExtractor}
          renderItem={(item) => (
            <DecidedCell isSideways outcome={getOutcome(item)}>
              {renderItem(item, getCarouselItemStyle(items.length))}
            </DecidedCell>
          )}
          snapToInterval={homeCarouselToInterval}
          staysAtStart={isPulled}
          onFirstVisibleChange={onFirstVisibleChange}
          containerStyle={styles.row}
        />
      );
    }
    if (query.isError) return <SectionFailure query={query} renderSkeleton={renderSkeleton} />;
    return (
      <SectionNotice renderSkeleton={renderSkeleton}>
        <Typography appearance="tertiary" align="center">
          {emptyText.trim()}
        </Typography>
      </SectionNotice>
    );
  };

  // The context is provided even while this section is hidden: an empty section that is loading
  // again has no room yet, but may still appear. Each section passes on what it got from above, so
  // one awaited section holds back all those nested in it. The lost height comes after `children`:
  // when a section 180 high disappears, the ones below move up and 180 is added beneath them, so
  // the page keeps its length.
  return (
    <>
      {hasRoom && (
        <View
          onLayout={(event) => {
            measure(event);
            follow(event);
          }}
          style={{ minHeight: highest }}
        >
          <SectionHeader {...header} isAwaited={isAwaitedAbove} />
          {renderContent()}
        </View>
      )}
      <AwaitedAboveContext value={isAwaitedAbove || isAwaited}>{children}</AwaitedAboveContext>
      {lostHeight > 0 && <View style={{ height: lostHeight }} />}
    </>
  );
}

/**
 * Lets the row take up the height that `highest` adds when the present content is lower.
 */
const styles = StyleSheet.create({ row: { flexGrow: 1 } });
