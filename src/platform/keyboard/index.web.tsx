import { ScrollView, StyleSheet, View } from 'react-native';
import type { Keyboard } from './contract';
import { getFooterPadding } from './getFooterPadding';

const CONTROLS = '[role=button], [role=link], [role=radio], [role=checkbox], [role=switch]';

/**
 * A field that loses its focus may say what is wrong with it, and move the very control that is being
 * pressed away from under the pointer.
 */
const keepFocus = {
  onMouseDown: (event: MouseEvent) => {
    if (event.target instanceof Element && event.target.closest(CONTROLS)) event.preventDefault();
  },
};

const styles = StyleSheet.create({ body: { flex: 1 } });

/** A browser makes the page smaller by its keyboard, so nothing has to give way. */
export const keyboard: Keyboard = {
  Footer: ({ bottomInset, style, children }) => (
    <View {...keepFocus} style={[style, { paddingBottom: getFooterPadding(0, 0, bottomInset) }]}>
      {children}
    </View>
  ),
  Body: ({ scrollRef, style, children }) => (
    <View {...keepFocus} style={styles.body}>
      <ScrollView
        ref={scrollRef}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={style}
      >
        {children}
      </ScrollView>
    </View>
  ),
  Spacer: () => null,
};
