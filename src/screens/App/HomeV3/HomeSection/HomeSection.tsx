import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Carousel } from '@/components/lists/Carousel/Carousel';
import {
  getCarouselItemStyle,
  homeCarouselToInterval,
  homeSharedStyles,
} from '@/components/lists/Carousel/homeSharedStyles';
import { DecidedCell } from '@/components/lists/Decisions/DecidedCell';
import { type RowDecisions, useDecidedRows } from '@/components/lists/Decisions/useDecidedRows';
import { SectionFailure, type SectionQuery } from './SectionFailure';
import { SectionHeader, type SectionHeaderProps } from './SectionHeader';

type Props<Item> = SectionHeaderProps & {
  query: SectionQuery;
  /** What the query brought. */
  items: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item, style: ViewStyle) => ReactNode;
  /** For cards that can be decided on. */
  decisions?: RowDecisions<Item>;
  renderSkeleton: (style: ViewStyle) => ReactNode;
  onFirstVisibleChange?: (index: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

const PLACEHOLDERS = [1, 2];

/**
 * A row of cards under its title, in each state of its query. Without cards there is no section; a
 * failure is said, for nothing would look like "none".
 */
export function HomeSection<Item>({
  query,
  items: loaded,
  keyExtractor,
  renderItem,
  decisions,
  renderSkeleton,
  onFirstVisibleChange,
  containerStyle,
  ...header
}: Props<Item>) {
  const { rows: items, getOutcome } = useDecidedRows({
    rows: loaded,
    getKey: keyExtractor,
    decisions,
  });
  const hasFailed = query.isError && items.length === 0;
  if (items.length === 0 && !query.isLoading && !hasFailed) return null;
  return (
    <View style={containerStyle}>
      <SectionHeader {...header} />
      {hasFailed && <SectionFailure query={query} />}
      {query.isLoading && (
        <Carousel
          data={PLACEHOLDERS}
          keyExtractor={String}
          renderItem={() => renderSkeleton(homeSharedStyles.listItem)}
        />
      )}
      {items.length > 0 && (
        <Carousel
          data={items}
          keyExtractor={keyExtractor}
          renderItem={(item) => (
            <DecidedCell isSideways outcome={getOutcome(item)}>
              {renderItem(item, getCarouselItemStyle(items.length))}
            </DecidedCell>
          )}
          snapToInterval={homeCarouselToInterval}
          onFirstVisibleChange={onFirstVisibleChange}
        />
      )}
    </View>
  );
}
