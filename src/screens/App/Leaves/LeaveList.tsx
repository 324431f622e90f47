/*
 * Gives the leave lists the same look around PagedList: card-sized placeholder, spacing, empty
 * state and bottom inset. It is generic in the row, so callers supply the id and the card for
 * their own row shape.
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
  /**
   * A row without an id is keyed by its index. An id of 0 is kept, because `??` replaces only null
   * and undefined.
   */
  getId: (row: Row) => number | undefined;
  renderRow: (row: Row) => ReactElement;
  emptyTitle: string;
};

/**
 * `getId` and `emptyTitle` are taken out because they are passed on in another form; the other
 * props go through unchanged.
 */
export function LeaveList<Row>({ getId, emptyTitle, ...list }: Props<Row>) {
  const { paddingBottom } = useSafeAreaStyles();
  return (
    <PagedList
      {...list}
      getKey={(row, index) => String(getId(row) ?? index)}
      placeholder={<Skeleton borderRadius="l" style={{ height: 240 }} />}
      gap={12}
      empty={{ title: emptyTitle, icon: IconEnum.UmbrellaBeach }}
      contentContainerStyle={[styles.content, paddingBottom]}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: layoutPadding, paddingTop: 12 },
});
