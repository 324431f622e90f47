import { StyleSheet } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';

export const spendListStyles = StyleSheet.create({
  // Rows pass at a distance from the field, and begin at twelve.
  search: { marginTop: 12, marginHorizontal: layoutPadding, marginBottom: 8 },
  rows: { paddingTop: 4 },
});
