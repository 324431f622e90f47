import { View } from 'react-native';
import type { Keyboard } from './contract';
import { getFooterPadding } from './getFooterPadding';

/** A browser makes the page smaller by its keyboard, so nothing has to give way. */
export const keyboard: Keyboard = {
  Footer: ({ bottomInset, style, children }) => (
    <View style={[style, { paddingBottom: getFooterPadding(0, 0, bottomInset) }]}>{children}</View>
  ),
  Spacer: () => null,
};
