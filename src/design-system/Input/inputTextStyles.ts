import { StyleSheet, type TextStyle } from 'react-native';
import { isRTL } from '../utils/constants';

export const inputTextStyles = StyleSheet.create({
  field: {
    flex: 1,
    // An `<input>` has a default width in browsers and would overflow a narrow box.
    minWidth: 0,
    alignSelf: 'stretch',
    textAlign: isRTL ? 'right' : 'left',
    includeFontPadding: false,
    paddingVertical: 0,
    textAlignVertical: 'center',
    lineHeight: undefined,
    // The box around the field shows the focus, so the browser's own outline is removed.
    outlineStyle: 'solid',
    outlineWidth: 0,
    // Truncates a long placeholder with an ellipsis, as phones do by default.
    textOverflow: 'ellipsis',
  } as TextStyle,
  // `fieldSizing` makes a multi-line field grow with its text in a browser, as it does on phones.
  lines: { textAlignVertical: 'top', fieldSizing: 'content' } as TextStyle,
});
