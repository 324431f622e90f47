/*
 * Wraps the paged list in the look that the leave tabs share: placeholder, spacing, empty message
 * and bottom inset. The caller supplies the query, the rows and how a row is drawn.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { type ListQuery, PagedList } from '@/components/lists/PagedList/PagedList';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';

type Props<Row> = {
  query: ListQuery;
  rows: readonly Row[] | undefined;
  renderRow: (row: Row) => ReactElement;
  emptyText: string;
  /** Identifies the filters that the rows belong to. */
  filters?: string;
};

/**
 * Rows may lack an id, and then the position serves as the key. The word "place" keeps the two
 * apart: the id 2 gives "2", while a row without an id at index 2 gives "place 2".
 */
export function LeaveCards<Row extends { id?: number }>({ emptyText, ...list }: Props<Row>) {
  const { paddingBottom } = useSafeAreaStyles();
  return (
    <PagedList
      {...list}
      getKey={({ id }, index) => String(id ?? `place ${index}`)}
      placeholder={<Skeleton borderRadius="l" style={{ height: 240 }} />}
      gap={12}
      empty={{ title: emptyText.trim(), icon: IconEnum.UmbrellaBeach }}
      contentContainerStyle={[styles.content, paddingBottom]}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: layoutPadding, paddingTop: 12 },
});
