/*
 * Puts a header with a back button above a paged list and passes the list's props through, so
 * loading and rendering rows stay with the caller and `PagedList`.
 */
import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '@/components/frames/CustomHeader/CustomHeader';
import { PagedList, type PagedListProps } from '@/components/lists/PagedList/PagedList';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { appColors } from '@/design-system/palette/appColors';

/**
 * The content style is left out because the screen sets it itself.
 */
type Props<Row> = Omit<PagedListProps<Row>, 'contentContainerStyle'> & { title: string };

/** A screen that lists all records of one kind, each on a card. */
export function FirstGenerationListScreen<Row>({ title, ...list }: Props<Row>) {
  const { paddingBottom } = useSafeAreaStyles();
  // `gap` stands before the spread, so a caller can replace the 12.
  return (
    <View style={styles.screen}>
      <CustomHeader title={title} canGoBack />
      <PagedList gap={12} {...list} contentContainerStyle={[styles.content, paddingBottom]} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.BACKGROUND },
  content: { paddingHorizontal: layoutPadding, paddingTop: 16 },
});
