import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { RefreshControl } from '../../lists/RefreshControl/RefreshControl';
import { RecordContent, type RecordContentProps } from './RecordContent';

type Props = RecordContentProps & {
  /** Shown below the record, also while it loads or after it failed. */
  footer?: ReactNode;
};

/** Scrolls a record and refetches it when it is pulled down. */
export function RecordScroll({ query, footer, ...content }: Props) {
  const { paddingBottom } = useSafeAreaStyles();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl onRefresh={query.refetch} />}
      contentContainerStyle={[styles.content, paddingBottom]}
    >
      <RecordContent {...content} query={query} />
      {footer}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: layoutPadding, paddingTop: 12, flexGrow: 1 },
});
