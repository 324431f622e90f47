/*
 * Frames a `PagedList` with the top bar and padding of a record screen. The remaining props go
 * straight to the list, except `renderRow`, which is wrapped so that a separator can be drawn
 * above each row but the first.
 */
import { StyleSheet, View } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { Separator } from '@/design-system/Separator/Separator';
import { PagedList, type PagedListProps } from '../../lists/PagedList/PagedList';
import { ScreenLayout } from '../ScreenLayout/ScreenLayout';
import { RecordTopBar } from './RecordTopBar';

type Props<Row> = Omit<PagedListProps<Row>, 'contentContainerStyle'> & {
  title: string;
  /** Draws a line between two rows, for rows that aren't cards. */
  hasSeparators?: boolean;
};

/** A list of all records of one kind for an employee, such as loans. */
export function RecordListScreen<Row>({
  title,
  hasSeparators = false,
  renderRow,
  ...list
}: Props<Row>) {
  // Added to the list's content, not to the screen, so that rows scroll through the bottom inset
  // and the last one can still be moved clear of it.
  const { paddingBottom } = useSafeAreaStyles();
  return (
    <ScreenLayout topBarElement={<RecordTopBar title={title} />}>
      <PagedList
        gap={hasSeparators ? 0 : undefined}
        {...list}
        renderRow={(row, index) => (
          <View>
            {hasSeparators && index > 0 && <Separator style={styles.separator} />}
            {renderRow(row, index)}
          </View>
        )}
        contentContainerStyle={[styles.content, paddingBottom]}
      />
    </ScreenLayout>
  );
}

/**
 * A separator brings a margin of 24 above and below, which is why the list's own gap defaults to 0
 * with separators.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: layoutPadding, paddingTop: 12 },
  separator: { marginVertical: 24 },
});
