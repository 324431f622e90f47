import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { ScreenLayout } from '../ScreenLayout/ScreenLayout';
import { RecordContent, type RecordQuery } from './RecordContent';

type Props = {
  title: string;
  /** Drawn instead of the standard bar. */
  topBarElement?: ReactNode;
  query: RecordQuery & { isLoadingError: boolean };
  children: ReactNode;
};

/**
 * The screen of a form that edits an employee's record. The form is mounted once the record is
 * loaded.
 */
export function EditRecordScreen({ title, topBarElement, query, children }: Props) {
  const isShown = !query.isLoading && !query.isLoadingError;
  return (
    <ScreenLayout topBarLabel={title} topBarElement={topBarElement}>
      <View style={[styles.form, !isShown && styles.waiting]}>
        <RecordContent query={query}>{children}</RecordContent>
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ form: { flex: 1 }, waiting: { padding: layoutPadding } });
