import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useScreenLeave } from '@/core/navigation/useScreenLeave';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/design-system/layout/screenSize';
import {
  type KeptLayer,
  KeptLayerContext,
  lowerLayer,
  raiseLayer,
} from '@/design-system/Toast/keptParts';
import { ToastViewport } from '@/design-system/Toast/ToastViewport';
import { closeReadToasts } from '@/design-system/Toast/toastQueue';
import { direction } from '@/platform/direction';
import { focus } from '@/platform/focus';
import { motion } from '@/platform/motion';
import { DOUBLE_PRESS } from '@/utils/doublePress';
import { useBackHandler } from '../useBackHandler';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** The card, laid out at the bottom of the screen. */
  children: ReactNode;
  /** A drawer comes from the side where reading starts, and is as high as the screen. */
  isDrawer?: boolean;
  backdropOpacity?: number;
  backdropColor?: string;
  avoidKeyboard?: boolean;
  style?: StyleProp<ViewStyle>;
  statusBarTranslucent?: boolean;
};

const BACKDROP_MS = 220;
const CARD_MS = 260;

const BESIDE = direction.isRTL ? SCREEN_WIDTH : -SCREEN_WIDTH;

const dimming = motion.getTransition(['opacity'], BACKDROP_MS);
const sliding = motion.getTransition(['transform'], CARD_MS);

/** A card that slides up over a dimmed screen, in a window of its own. */
export function AppModal({
  isVisible,
  onClose,
  children,
  isDrawer = false,
  backdropOpacity = 0.5,
  backdropColor = '#000',
  avoidKeyboard = false,
  style,
  statusBarTranslucent = true,
}: Props) {
  // The window opens before the card moves in and stays until it has slid out.
  const [isWindowOpen, setIsWindowOpen] = useState(isVisible);
  const [isIn, setIsIn] = useState(false);
  // A second press would otherwise choose whatever slides under the finger.
  const [isPlaced, setIsPlaced] = useState(false);
  const openedAt = useRef(0);
  if (isVisible && !isWindowOpen) setIsWindowOpen(true);
  if (!isVisible && isIn) setIsIn(false);
  if (!isVisible && isPlaced) setIsPlaced(false);

  useEffect(() => {
    if (isVisible) {
      openedAt.current = Date.now();
      closeReadToasts();
      const frame = requestAnimationFrame(() => setIsIn(true));
      const timer = setTimeout(() => setIsPlaced(true), CARD_MS);
      return () => {
        cancelAnimationFrame(frame);
        clearTimeout(timer);
      };
    }
    // Gone from sight before, it still covers what a second press would meet.
    const timer = setTimeout(() => setIsWindowOpen(false), DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, [isVisible]);

  // A browser reports Escape twice, here and to the window: the second finds it closed.
  const close = () => {
    if (isVisible) onClose();
    return true;
  };
  useBackHandler(close, isWindowOpen);
  useScreenLeave(close, isWindowOpen);
  const pressOutside = () => {
    if (Date.now() - openedAt.current > DOUBLE_PRESS) close();
  };

  if (!isWindowOpen) return null;
  const place = isDrawer
    ? { translateX: isIn ? 0 : BESIDE }
    : { translateY: isIn ? 0 : SCREEN_HEIGHT };
  return (
    <Modal
      transparent
      visible
      animationType="none"
      statusBarTranslucent={statusBarTranslucent}
      onRequestClose={() => void close()}
    >
      <Layer isVisible={isVisible}>
        <motion.View
          style={[
            StyleSheet.absoluteFill,
            dimming,
            { backgroundColor: backdropColor, opacity: isIn ? backdropOpacity : 0 },
          ]}
        />
        {/* No `Pressable`: that could be focused with the Tab key. */}
        <View
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => true}
          onResponderRelease={pressOutside}
        />
        <KeyboardAvoidingView
          enabled={avoidKeyboard}
          behavior={avoidKeyboard ? 'padding' : undefined}
          style={[styles.place, style]}
        >
          <motion.View
            style={[isDrawer ? styles.drawer : styles.card, sliding, { transform: [place] }]}
          >
            {children}
          </motion.View>
        </KeyboardAvoidingView>
        {isPlaced ? null : <View style={StyleSheet.absoluteFill} />}
        <ToastViewport />
      </Layer>
    </Modal>
  );
}

/** Takes the focus itself: a browser would draw a ring round the first button of every card. */
function Layer({ isVisible, children }: Pick<Props, 'isVisible' | 'children'>) {
  const layer = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => focus.enter(layer.current), []);
  const [kept] = useState<KeptLayer>(() => new Set());
  useEffect(() => {
    if (!isVisible) return undefined;
    raiseLayer(kept);
    return () => lowerLayer(kept);
  }, [isVisible, kept]);
  return (
    <KeptLayerContext value={kept}>
      <View ref={layer} style={styles.layer}>
        {children}
      </View>
    </KeptLayerContext>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1 },
  place: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  card: { flexShrink: 1 },
  drawer: { flex: 1, pointerEvents: 'box-none' },
});
