import { useSyncExternalStore } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Keyboard } from './contract';
import { getFooterPadding } from './getFooterPadding';

const CONTROLS = '[role=button], [role=link], [role=radio], [role=checkbox], [role=switch]';

/**
 * Pressing a control leaves the focus in the field: a validation message that appears on blur could
 * move the control away from under the pointer.
 */
const keepFocus = {
  onMouseDown: (event: MouseEvent) => {
    if (event.target instanceof Element && event.target.closest(CONTROLS)) event.preventDefault();
  },
};

/** Closes the keyboard unless the touch is on the focused field, which may be scrolled itself. */
function closeBeside({ target }: { target: unknown }) {
  const { activeElement: field } = document;
  if (!(field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement)) return;
  if (target !== field) field.blur();
}

const styles = StyleSheet.create({ body: { flex: 1 } });

/** In pixels. The browser's own bars, which come and go, take less. */
const SMALLEST_KEYBOARD = 150;

/** Greatest page height seen so far for each width: a rotated phone has another one. */
const heights = new Map<number, number>();

function measureIsOpen() {
  const highest = Math.max(heights.get(innerWidth) ?? 0, innerHeight);
  heights.set(innerWidth, highest);
  return highest - innerHeight >= SMALLEST_KEYBOARD;
}

function subscribe(listener: () => void) {
  addEventListener('resize', listener);
  return () => removeEventListener('resize', listener);
}

/** A browser shrinks the page by the height of its keyboard, so nothing has to move. */
export const keyboard: Keyboard = {
  Footer: ({ bottomInset, style, children }) => (
    <View {...keepFocus} style={[style, { paddingBottom: getFooterPadding(0, 0, bottomInset) }]}>
      {children}
    </View>
  ),
  Body: ({ fieldRoom, scrollRef, style, children }) => (
    <View {...keepFocus} style={styles.body}>
      <ScrollView
        ref={scrollRef}
        showsVerticalScrollIndicator={false}
        // A browser scrolls a field into view when it gets the focus, but some fields grow
        // afterwards.
        style={{ scrollPaddingBottom: fieldRoom } as ViewStyle}
        contentContainerStyle={style}
      >
        {children}
      </ScrollView>
    </View>
  ),
  Spacer: () => null,
  // With `keyboardDismissMode`, react-native-web closes the keyboard at every scroll event. A list
  // that is reset or a text that grows also scrolls, and the field would lose its focus while
  // typing.
  closedByDrag: { onTouchMove: closeBeside },
  sendByReturn: (send) => ({
    onKeyPress: (event) => {
      const { key, shiftKey, isComposing } = event.nativeEvent as unknown as KeyboardEvent;
      // While a word is being composed, the key chooses among the proposals.
      if (key !== 'Enter' || shiftKey || isComposing) return;
      event.preventDefault();
      send();
    },
  }),
  useIsOpen: () => useSyncExternalStore(subscribe, measureIsOpen),
};
