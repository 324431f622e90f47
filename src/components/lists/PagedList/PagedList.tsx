import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { Fragment, type ReactElement, use, useEffect, useEffectEvent, useRef } from 'react';
import {
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { keyboard } from '@/platform/keyboard';
import { getUniqueRows } from '@/utils/collections';
import { SafePart } from '../../messages/SafePart/SafePart';
import { toastFailure } from '../../messages/toastFailure';
import { useReloadFailure } from '../../messages/useReloadFailure';
import { SheetScrollContext } from '../../sheets/BottomSheetModal/SheetScrollView';
import { DecidedCell } from '../Decisions/DecidedCell';
import { type RowDecisions, useDecidedRows } from '../Decisions/useDecidedRows';
import { RefreshControl } from '../RefreshControl/RefreshControl';
import { useOnEndReached } from '../useOnEndReached';
import { AwaitedRows } from './AwaitedRows';
import { EmptyRows, type EmptyRowsProps } from './EmptyRows';
import { ListScroll } from './ListScroll';
import { ListSearch, type ListSearchProps } from './ListSearch';
import { NextPage } from './NextPage';
import { RowCell } from './RowCell';

/** What the list needs of a query of the server-state cache, paged or not. */
export type ListQuery = {
  /** The first answer is on its way. */
  isLoading: boolean;
  /** The answer to an earlier question stands in for that to this one. */
  isPlaceholderData?: boolean;
  error: unknown;
  refetch: () => Promise<{ error: unknown }>;
  hasNextPage?: boolean;
  isFetchingNextPage?: boolean;
  isFetchNextPageError?: boolean;
  fetchNextPage?: () => unknown;
};

export type PagedListProps<Row> = {
  query: ListQuery;
  /** The rows of all pages loaded so far. One that has moved to the next page meanwhile comes twice. */
  rows: readonly Row[] | undefined;
  getKey: (row: Row, index: number) => string;
  renderRow: (row: Row, index: number) => ReactElement;
  /**
   * Lets the list recycle rows of the same type, which makes long ones scroll lighter. Local state
   * of such a row needs a key of its own.
   */
  getRowType?: (row: Row) => string;
  /** Rows that can be decided on. They say what was decided before another takes their place. */
  decisions?: RowDecisions<Row>;
  /** Stands for a row that is on its way; a function gives each its own. */
  placeholder: ReactElement | ((index: number) => ReactElement);
  /** How many of them stand for the first page. */
  placeholderCount?: number;
  /** What is said when there is nothing to show. */
  empty: EmptyRowsProps;
  search?: ListSearchProps;
  /** The filters that the rows answer, as text: with others the list starts at its first row. */
  filters?: string;
  /** Scrolls with the rows, above them. */
  header?: ReactElement;
  /** A new row is on its way to the top of the list: its place is kept. */
  isRowAwaited?: boolean;
  /** Between two rows. */
  gap?: number;
  /** What pulling down refetches beside the rows. Its failure is said as well, if the answer has it. */
  onRefresh?: () => unknown;
  onScroll?: ScrollViewProps['onScroll'];
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * Every long list: virtualised and loaded page by page (infinite scroll). It shows in one place that
 * something is loading, missing, gone wrong or not there.
 */
export function PagedList<Row>({
  query,
  rows: given,
  getKey,
  renderRow,
  getRowType,
  decisions,
  placeholder,
  placeholderCount = 8,
  empty,
  search,
  filters,
  header,
  isRowAwaited = false,
  gap = 8,
  onRefresh,
  onScroll,
  contentContainerStyle,
  testID,
}: PagedListProps<Row>) {
  const getPlaceholder = (index: number) =>
    typeof placeholder === 'function' ? placeholder(index) : placeholder;
  const question = `${search?.value} ${filters}`;
  const { rows, getOutcome } = useDecidedRows({
    rows: getUniqueRows(given ?? [], getKey),
    getKey,
    decisions,
    question,
  });
  const SheetScroll = use(SheetScrollContext);
  const { hasNextPage, isFetchingNextPage, fetchNextPage = () => {} } = query;
  const hasRows = rows.length > 0;
  const loadMore = useOnEndReached(fetchNextPage, hasNextPage && !isFetchingNextPage);
  useReloadFailure(query.error, hasRows && !query.isFetchNextPageError);

  // A page may come without rows while later ones have some; the end of nothing is never reached.
  const isNextPageNeeded = !hasRows && !query.error && Boolean(hasNextPage) && !isFetchingNextPage;
  const loadNeededPage = useEffectEvent(() => void fetchNextPage());
  useEffect(() => {
    if (isNextPageNeeded) loadNeededPage();
  }, [isNextPageNeeded]);

  const list = useRef<FlashListRef<Row>>(null);
  const shownQuestion = useRef(question);
  useEffect(() => {
    if (shownQuestion.current === question) return;
    shownQuestion.current = question;
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [question]);

  async function refresh() {
    const [, others] = await Promise.all([query.refetch(), onRefresh?.()]);
    const failure = (others as { error?: unknown } | undefined)?.error;
    if (failure) toastFailure(failure);
  }

  const isAwaited =
    query.isLoading || query.isPlaceholderData || isNextPageNeeded || isFetchingNextPage;
  const noRows =
    isAwaited || isRowAwaited ? (
      <AwaitedRows count={isAwaited ? placeholderCount : 1} gap={gap} renderRow={getPlaceholder} />
    ) : (
      <EmptyRows {...empty} error={query.error} onRetry={() => void query.refetch()} />
    );

  return (
    <View style={styles.list} testID={testID}>
      {search && <ListSearch {...search} />}
      <FlashList
        ref={list}
        data={rows}
        keyExtractor={getKey}
        getItemType={getRowType}
        // Rows are recycled while scrolling; the key resets their local state.
        renderItem={({ item, index }) => (
          <Fragment key={getRowType ? undefined : getKey(item, index)}>
            {decisions ? (
              <DecidedCell outcome={getOutcome(item)} gap={gap}>
                <SafePart subject={item} draw={() => renderRow(item, index)} />
              </DecidedCell>
            ) : (
              <SafePart subject={item} draw={() => renderRow(item, index)} />
            )}
          </Fragment>
        )}
        CellRendererComponent={RowCell}
        overrideProps={FIRST_DRAWING}
        ItemSeparatorComponent={() => <View style={{ height: gap }} />}
        ListHeaderComponent={
          isRowAwaited && hasRows ? (
            <>
              {header}
              <View style={{ marginBottom: gap }}>{getPlaceholder(0)}</View>
            </>
          ) : (
            header
          )
        }
        ListEmptyComponent={noRows}
        ListFooterComponent={
          hasRows ? <NextPage query={query} placeholder={getPlaceholder(0)} gap={gap} /> : null
        }
        refreshControl={<RefreshControl onRefresh={refresh} />}
        renderScrollComponent={SheetScroll ?? ListScroll}
        onScroll={onScroll}
        onEndReached={loadMore}
        onEndReachedThreshold={0.6}
        // New rows come first, so the list stays at its start instead of at the row it showed.
        maintainVisibleContentPosition={{ disabled: true }}
        {...keyboard.closedByDrag}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={contentContainerStyle}
      />
    </View>
  );
}

/** About what a screen holds. By itself, the list draws and measures two rows at a time until it is full. */
const FIRST_DRAWING = { initialDrawBatchSize: 7 };

const styles = StyleSheet.create({ list: { flex: 1 } });
