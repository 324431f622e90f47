/*
 * Keeps content clear of the phone's keyboard. The footer follows the keyboard's movement through
 * animated values, whereas the spacer takes its height from events and changes only once the
 * keyboard has finished opening or closing.
 */
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import {
  KeyboardAwareScrollView,
  KeyboardEvents,
  useKeyboardState,
  useReanimatedKeyboardAnimation,
} from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { Keyboard } from './contract';
import { getFooterPadding } from './getFooterPadding';

const Footer: Keyboard['Footer'] = ({ bottomInset, style, children }) => {
  const { height, progress } = useReanimatedKeyboardAnimation();
  // Runs on the UI thread, for which `getFooterPadding` is marked as a worklet, so the padding
  // follows the keyboard without React rendering each frame.
  const padding = useAnimatedStyle(() => ({
    paddingBottom: getFooterPadding(height.get(), progress.get(), bottomInset),
  }));
  return <Animated.View style={[style, padding]}>{children}</Animated.View>;
};

const styles = StyleSheet.create({ body: { flex: 1 } });

const Body: Keyboard['Body'] = ({ fieldRoom, scrollRef, style, children }) => {
  const scrolling = {
    keyboardShouldPersistTaps: 'handled',
    showsVerticalScrollIndicator: false,
    contentContainerStyle: style,
  } as const;
  // Without `fieldRoom`, or with 0, the visible area shrinks instead of the view scrolling to the
  // focused field. Changing between the two while mounted would mount the children anew and lose
  // their state.
  return fieldRoom ? (
    <KeyboardAwareScrollView
      {...scrolling}
      ref={(view) => {
        // Passes the view on to the caller's ref, and null when it unmounts.
        if (scrollRef) scrollRef.current = view;
      }}
      bottomOffset={fieldRoom}
    >
      {children}
    </KeyboardAwareScrollView>
  ) : (
    <KeyboardAvoidingView behavior="height" style={styles.body}>
      <ScrollView {...scrolling} ref={scrollRef}>
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
};

const Spacer: Keyboard['Spacer'] = () => {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const shown = KeyboardEvents.addListener('keyboardDidShow', (event) => setHeight(event.height));
    const hidden = KeyboardEvents.addListener('keyboardDidHide', () => setHeight(0));
    // Both subscriptions have to end here, or they would outlive the spacer and go on setting its
    // state.
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return <View style={{ height }} />;
};

/**
 * The selector limits rendering to changes of `isVisible`; other keyboard state doesn't matter
 * here.
 */
const useIsOpen = () => useKeyboardState(({ isVisible }) => isVisible);

export const keyboard: Keyboard = {
  Footer,
  Body,
  Spacer,
  closedByDrag: { keyboardDismissMode: 'on-drag' },
  sendByReturn: (send) => ({ onSubmitEditing: send }),
  useIsOpen,
};
