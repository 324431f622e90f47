import { StyleSheet } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';

/** Style of the part of a text that matches the search. */
export const highlightedTextSharedStyles = StyleSheet.create({
  highlightedText: { backgroundColor: appColors.YELLOW_WARNING },
});
