/*
 * Puts a paged list under a top bar with a title and no edit handler. Everything but `title` goes
 * to `PagedList` unchanged.
 */
import { StyleSheet } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { PagedList, type PagedListProps } from '../PagedList/PagedList';
import { ScreenLayout } from '../ScreenLayout/ScreenLayout';
import { RecordTopBar } from './RecordTopBar';

type Props<Row> = Omit<PagedListProps<Row>, 'contentContainerStyle'> & { title: string };

/** All records of one kind that the company keeps about an employee. */
export function RecordListScreen<Row>({ title, ...list }: Props<Row>) {
  const { paddingBottom } = useSafeAreaStyles();
  // The spread comes first, so the padding set here wins; the type leaves `contentContainerStyle`
  // out, so a caller can't pass one by mistake.
  return (
    <ScreenLayout topBarElement={<RecordTopBar title={title} />}>
      <PagedList {...list} contentContainerStyle={[styles.content, paddingBottom]} />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: layoutPadding, paddingTop: 12 },
});
