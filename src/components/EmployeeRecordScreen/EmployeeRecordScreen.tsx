import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { DetailRowSkeleton } from '../DetailRowItem/DetailRowSkeleton';
import { LoadFailure } from '../LoadFailure/LoadFailure';
import { RefreshControl } from '../RefreshControl/RefreshControl';
import { ScreenLayout } from '../ScreenLayout/ScreenLayout';
import { RecordTopBar } from './RecordTopBar';

type Props = {
  title: string;
  /** Absent when the viewer may not change the record. */
  onEdit?: () => void;
  query: { isLoading: boolean; error: unknown; refetch: () => unknown };
  /** Drawn once the record is there. */
  children: ReactNode;
};

const PLACEHOLDERS = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h'];

/** One record of an employee: on its way, failed, or shown. */
export function EmployeeRecordScreen({ title, onEdit, query, children }: Props) {
  const { paddingBottom } = useSafeAreaStyles();
  const { isLoading, error, refetch } = query;
  return (
    <ScreenLayout topBarElement={<RecordTopBar title={title} onEdit={onEdit} />}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl onRefresh={refetch} />}
        contentContainerStyle={[styles.content, paddingBottom]}
      >
        {isLoading && PLACEHOLDERS.map((key) => <DetailRowSkeleton key={key} />)}
        {!isLoading && (error ? <LoadFailure error={error} onRetry={refetch} /> : children)}
      </ScrollView>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: layoutPadding, paddingTop: 12, flexGrow: 1 },
});
