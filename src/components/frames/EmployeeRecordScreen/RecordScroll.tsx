import { ScrollView, StyleSheet } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { RefreshControl } from '../../lists/RefreshControl/RefreshControl';
import { RecordContent, type RecordContentProps } from './RecordContent';

/** A record with pull to refresh. */
export function RecordScroll({ query, ...content }: RecordContentProps) {
  const { paddingBottom } = useSafeAreaStyles();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl onRefresh={query.refetch} />}
      contentContainerStyle={[styles.content, paddingBottom]}
    >
      <RecordContent {...content} query={query} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: layoutPadding, paddingTop: 12, flexGrow: 1 },
});
