import { useSyncExternalStore } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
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

/** What is typed into may grow or be dragged itself. */
function closeBeside({ target }: { target: unknown }) {
  const { activeElement: field } = document;
  if (!(field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement)) return;
  if (target !== field) field.blur();
}

const styles = StyleSheet.create({ body: { flex: 1 } });

/** Bars of the browser that come and go take less. */
const SMALLEST_KEYBOARD = 150;

/** The page at its highest, for each width: a phone that is turned begins anew. */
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

/** A browser makes the page smaller by its keyboard, so nothing has to give way. */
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
        // A browser brings a field into view as it is at that moment, and some still grow.
        style={{ scrollPaddingBottom: fieldRoom } as ViewStyle}
        contentContainerStyle={style}
      >
        {children}
      </ScrollView>
    </View>
  ),
  Spacer: () => null,
  // react-native-web takes every scrolling for a drag, also that of a list which begins anew or of a
  // text that grows: whoever types would lose the field.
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
