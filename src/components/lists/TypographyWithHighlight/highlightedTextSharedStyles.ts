import { StyleSheet } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';

/** The part of an option that matches what was searched for. */
export const highlightedTextSharedStyles = StyleSheet.create({
  highlightedText: { backgroundColor: appColors.YELLOW_WARNING },
});
