import { StyleSheet } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';

/** A tab's list below its search field. */
export const searchedListStyles = StyleSheet.create({
  // Rows pass at a distance from the field, and begin at twelve.
  search: { marginTop: 12, marginHorizontal: layoutPadding, marginBottom: 8 },
  rows: { paddingTop: 4 },
});
