/*
 * Shows its children in a transparent window, fading the backdrop and sliding the card through two
 * shared values. isVisible is what the parent wants, while isWindowOpen says whether the window is
 * mounted: it turns true as soon as the modal opens, and false only after the slide-out. A tap on
 * the backdrop or a back press merely calls onClose; the card leaves when the parent sets
 * isVisible to false.
 */
import { type ReactNode, useEffect, useState } from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
import { useBackHandler } from '../useBackHandler';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** The card, laid out at the bottom of the screen. */
  children: ReactNode;
  backdropOpacity?: number;
  backdropColor?: string;
  avoidKeyboard?: boolean;
  style?: StyleProp<ViewStyle>;
  statusBarTranslucent?: boolean;
};

const BACKDROP_MS = 220;
const CARD_MS = 260;

/** The first-generation modal: a card that slides up over a dimmed screen. */
export function AppModal({
  isVisible,
  onClose,
  children,
  backdropOpacity = 0.5,
  backdropColor = '#000',
  avoidKeyboard = false,
  style,
  statusBarTranslucent = true,
}: Props) {
  // The window stays until the card has slid out.
  const [isWindowOpen, setIsWindowOpen] = useState(isVisible);
  const backdrop = useSharedValue(0);
  const offset = useSharedValue(SCREEN_HEIGHT);

  // Set during the render, so React renders again at once instead of first committing an empty
  // result. The condition keeps this from looping.
  if (isVisible && !isWindowOpen) setIsWindowOpen(true);

  useEffect(() => {
    if (isVisible) {
      // Both values restart from the closed position, so each opening plays in full, even one that
      // interrupts a slide-out.
      backdrop.set(0);
      offset.set(SCREEN_HEIGHT);
      backdrop.set(
        withTiming(backdropOpacity, { duration: BACKDROP_MS, easing: Easing.out(Easing.quad) }),
      );
      offset.set(withTiming(0, { duration: CARD_MS, easing: Easing.out(Easing.cubic) }));
    } else {
      backdrop.set(withTiming(0, { duration: BACKDROP_MS, easing: Easing.in(Easing.quad) }));
      offset.set(
        withTiming(
          SCREEN_HEIGHT,
          { duration: CARD_MS, easing: Easing.in(Easing.cubic) },
          (isFinished) => {
            // Reopening replaces this animation, which then reports isFinished as false, so the
            // window stays for the returning card. The callback runs on the UI thread, and React
            // state has to be set on the JavaScript thread.
            if (isFinished) scheduleOnRN(setIsWindowOpen, false);
          },
        ),
      );
    }
  }, [isVisible, backdropOpacity, backdrop, offset]);

  // A browser reports Escape here and to the window; while it slides out, nobody wants to know.
  const close = () => {
    // A second tap during the slide-out doesn't call onClose again.
    if (isVisible) onClose();
    return true;
  };
  useBackHandler(close, isWindowOpen);

  const backdropStyle = useAnimatedStyle(() => ({ opacity: backdrop.get() }));
  const cardStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  // Stands below the hooks, because React needs the same hooks in each render.
  if (!isWindowOpen) return null;

  return (
    <Modal
      transparent
      visible
      animationType="none"
      statusBarTranslucent={statusBarTranslucent}
      onRequestClose={() => void close()}
    >
      <GestureHandlerRootView style={styles.fill}>
        <Animated.View
          style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }, backdropStyle]}
        />
        <Pressable tabIndex={-1} style={StyleSheet.absoluteFill} onPress={close} />
        <KeyboardAvoidingView
          enabled={avoidKeyboard}
          behavior={avoidKeyboard ? 'padding' : undefined}
          style={[styles.place, style]}
        >
          <Animated.View style={[styles.card, cardStyle]}>{children}</Animated.View>
        </KeyboardAvoidingView>
      </GestureHandlerRootView>
    </Modal>
  );
}

/**
 * The place covers the whole window, above the Pressable. With box-none it takes no touches
 * itself, so a tap beside the card still reaches the Pressable and closes the modal.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  place: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  card: { flexShrink: 1 },
});
