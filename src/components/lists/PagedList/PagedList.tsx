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
import { toastReloadFailure, useReloadFailure } from '../../messages/useReloadFailure';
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
import { useHaveMoved } from './useHaveMoved';
import { useMissedPage } from './useMissedPage';

/** The fields of a TanStack query that the list uses, paged or not. */
export type ListQuery = {
  /** The first page is loading. */
  isLoading: boolean;
  /** The rows still belong to the previous search or filters. */
  isPlaceholderData?: boolean;
  isFetching?: boolean;
  error: unknown;
  refetch: () => Promise<{ error: unknown }>;
  hasNextPage?: boolean;
  isFetchingNextPage?: boolean;
  isFetchNextPageError?: boolean;
  fetchNextPage?: () => unknown;
};

export type PagedListProps<Row> = {
  query: ListQuery;
  /**
   * The rows of all loaded pages. May contain a row twice, when it moved to the next page between
   * two requests; it is shown once.
   */
  rows: readonly Row[] | undefined;
  getKey: (row: Row, index: number) => string;
  renderRow: (row: Row, index: number) => ReactElement;
  /**
   * Lets the list reuse mounted rows of the same type, which makes scrolling cheaper. Components
   * with local state in such a row need their own `key`.
   */
  getRowType?: (row: Row) => string;
  /**
   * For rows with approve and reject buttons: decided rows show their outcome, and from then on no
   * row moves until the next visit.
   */
  decisions?: RowDecisions<Row>;
  /** Placeholder of one row, or a function that returns it by index. */
  placeholder: ReactElement | ((index: number) => ReactElement);
  /** Number of placeholders for the first page. */
  placeholderCount?: number;
  /** Title, text and button of the empty list. */
  empty: EmptyRowsProps;
  search?: ListSearchProps;
  /** The applied filters as text. When it changes, the list scrolls back to its start. */
  filters?: string;
  /** Scrolls with the rows, above them. */
  header?: ReactElement;
  /** Shows a placeholder at the top, in the place of a row that is about to be added. */
  isRowAwaited?: boolean;
  /**
   * When the viewer last added a row, in ms since 1970. It is shown in its place at the top, even if
   * the list has kept its rows since a decision.
   */
  addedAt?: number;
  /** Space between two rows. */
  gap?: number;
  /**
   * Refetches other data when the list is pulled down. An `error` in its result is shown in a
   * toast.
   */
  onRefresh?: () => unknown;
  onScroll?: ScrollViewProps['onScroll'];
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * A virtualised list with infinite scroll, for every long list. It shows its own loading, empty and
 * error states.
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
  addedAt,
  gap = 8,
  onRefresh,
  onScroll,
  contentContainerStyle,
  testID,
}: PagedListProps<Row>) {
  const getPlaceholder = (index: number) =>
    typeof placeholder === 'function' ? placeholder(index) : placeholder;
  const question = `${search?.value} ${filters}`;
  // A failed reload may have removed the data. What somebody is deciding on stays all the same.
  const available = given ?? (query.error ? [] : undefined);
  const loaded = available && getUniqueRows(available, getKey);
  const { rows, getOutcome } = useDecidedRows(
    { rows: loaded, question: `${question} ${addedAt}` },
    decisions,
  );
  const hasRows = rows.length > 0;
  // Rows also move when something appears above them or goes.
  const above = hasRows && (header || isRowAwaited) ? ['above'] : [];
  const haveMoved = useHaveMoved([...above, ...rows.map(getKey)]);
  const SheetScroll = use(SheetScrollContext);
  const { hasNextPage, isFetchingNextPage, fetchNextPage = () => {} } = query;
  const loadMore = useOnEndReached(fetchNextPage, hasNextPage && !isFetchingNextPage);
  useMissedPage(query);
  // While the list is reloaded, the error is still that of the last request.
  useReloadFailure(query.error, hasRows && !query.isFetchNextPageError && !query.isFetching);

  // A page may be empty although later ones have rows. `onEndReached` isn't called for an empty
  // list, so the next page is loaded here.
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
    if (failure) toastReloadFailure(failure);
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
              <DecidedCell outcome={getOutcome(item)}>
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
        // Off, because new rows are added at the top: the list should stay at its start and show
        // them, instead of staying at the row that was first.
        maintainVisibleContentPosition={{ disabled: true }}
        {...keyboard.closedByDrag}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[contentContainerStyle, haveMoved && styles.moved]}
      />
    </View>
  );
}

/**
 * About as many rows as fit on a screen. By default the list renders and measures two at a time
 * until the screen is full.
 */
const FIRST_DRAWING = { initialDrawBatchSize: 7 };

const styles = StyleSheet.create({ list: { flex: 1 }, moved: { pointerEvents: 'none' } });
