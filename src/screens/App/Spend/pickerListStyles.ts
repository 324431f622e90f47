import { StyleSheet } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';

/** Lists in sheets, from which something is picked. */
export const pickerListStyles = StyleSheet.create({
  search: { marginHorizontal: layoutPadding },
  content: { paddingHorizontal: layoutPadding, paddingBottom: 16 },
});
