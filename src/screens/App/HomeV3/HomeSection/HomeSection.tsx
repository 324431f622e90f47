import { type ReactNode, useContext } from 'react';
import { View, type ViewStyle } from 'react-native';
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
import { AwaitedAboveContext, useSectionRoom } from './useSectionRoom';

type Props<Item> = Omit<SectionHeaderProps, 'isAwaited'> & {
  query: SectionQuery;
  /** What the query brought. */
  items: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item, style: ViewStyle) => ReactNode;
  /** For cards that can be decided on. */
  decisions?: RowDecisions<Item>;
  renderSkeleton: (style: ViewStyle) => ReactNode;
  /** Shown when the last card is gone and the section keeps its room. */
  emptyText: string;
  onFirstVisibleChange?: (index: number) => void;
  /** What lies below, and moves when the section comes or goes. */
  children?: ReactNode;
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
  emptyText,
  onFirstVisibleChange,
  children,
  ...header
}: Props<Item>) {
  const { rows: items, getOutcome } = useDecidedRows({
    rows: loaded,
    getKey: keyExtractor,
    decisions,
  });
  const isAwaitedAbove = useContext(AwaitedAboveContext);
  const { hasRoom, isAwaited } = useSectionRoom(query, items.length === 0);

  const renderContent = () => {
    if (isAwaitedAbove || query.isLoading) {
      return (
        <Carousel
          data={PLACEHOLDERS}
          keyExtractor={String}
          renderItem={() => renderSkeleton(homeSharedStyles.listItem)}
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
          onFirstVisibleChange={onFirstVisibleChange}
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

  return (
    <>
      {hasRoom && (
        <View>
          <SectionHeader {...header} isAwaited={isAwaitedAbove} />
          {renderContent()}
        </View>
      )}
      <AwaitedAboveContext value={isAwaitedAbove || isAwaited}>{children}</AwaitedAboveContext>
    </>
  );
}
