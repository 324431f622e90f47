import { StyleSheet } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';

export const spendListStyles = StyleSheet.create({
  search: { marginTop: 12, marginHorizontal: layoutPadding, marginBottom: 0 },
});
