import { StyleSheet, type TextStyle } from 'react-native';
import { isRTL } from '../utils/constants';

export const inputTextStyles = StyleSheet.create({
  field: {
    flex: 1,
    // A browser's field has a width of its own, by which it would leave a narrow box.
    minWidth: 0,
    alignSelf: 'stretch',
    textAlign: isRTL ? 'right' : 'left',
    includeFontPadding: false,
    paddingVertical: 0,
    textAlignVertical: 'center',
    lineHeight: undefined,
    // The box shows the focus; a browser would draw a second ring inside it.
    outlineStyle: 'solid',
    outlineWidth: 0,
    // A phone ends a long placeholder so by itself.
    textOverflow: 'ellipsis',
  } as TextStyle,
  // A browser lets a text field grow with its text only when told to, as a phone does by itself.
  lines: { textAlignVertical: 'top', fieldSizing: 'content' } as TextStyle,
});
