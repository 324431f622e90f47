import { StyleSheet } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';

/** Styles of a tab with a search field above its list. */
export const searchedListStyles = StyleSheet.create({
  // 8 points stay free between the field and the scrolled rows; at the start of the list it is 12.
  search: { marginTop: 12, marginHorizontal: layoutPadding, marginBottom: 8 },
  rows: { paddingTop: 4 },
});
