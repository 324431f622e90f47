import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { RefreshControl } from '../RefreshControl/RefreshControl';
import { ScreenLayout } from '../ScreenLayout/ScreenLayout';
import { RecordContent, type RecordQuery } from './RecordContent';
import { RecordTopBar } from './RecordTopBar';

type Props = {
  title: string;
  /** Absent when the viewer may not change the record. */
  onEdit?: () => void;
  query: RecordQuery;
  /** Drawn once the record is there. */
  children: ReactNode;
  /** Stays below what scrolls. */
  footer?: ReactNode;
};

/** One record of an employee: on its way, failed, or shown. */
export function EmployeeRecordScreen({ title, onEdit, query, children, footer }: Props) {
  const { paddingBottom } = useSafeAreaStyles();
  return (
    <ScreenLayout topBarElement={<RecordTopBar title={title} onEdit={onEdit} />}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl onRefresh={query.refetch} />}
        contentContainerStyle={[styles.content, paddingBottom]}
      >
        <RecordContent query={query}>{children}</RecordContent>
      </ScrollView>
      {footer}
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: layoutPadding, paddingTop: 12, flexGrow: 1 },
});
