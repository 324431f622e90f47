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
  /** A drawer slides in from the start edge and is as high as the screen. */
  isDrawer?: boolean;
  backdropOpacity?: number;
  backdropColor?: string;
  avoidKeyboard?: boolean;
  style?: StyleProp<ViewStyle>;
  statusBarTranslucent?: boolean;
};

const BACKDROP_MS = 220;
const CARD_MS = 260;
/** After this time the card takes presses. A double press is over by then. */
const PLACED_MS = DOUBLE_PRESS + 50;

const BESIDE = direction.isRTL ? SCREEN_WIDTH : -SCREEN_WIDTH;

const dimming = motion.getTransition(['opacity'], BACKDROP_MS);
const sliding = motion.getTransition(['transform'], CARD_MS);

/**
 * A card that slides up over a dimmed screen. It uses React Native's `Modal`, so it can open above
 * a sheet.
 */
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
  // The modal is mounted before the card slides in, and stays until the card has slid out.
  const [isWindowOpen, setIsWindowOpen] = useState(isVisible);
  const [isIn, setIsIn] = useState(false);
  // False at first: the second press of a double press would otherwise hit one of the card's options.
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
      const timer = setTimeout(() => setIsPlaced(true), PLACED_MS);
      return () => {
        cancelAnimationFrame(frame);
        clearTimeout(timer);
      };
    }
    // The modal stays mounted for longer than the animation, to catch the second press of a double
    // press.
    const timer = setTimeout(() => setIsWindowOpen(false), DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, [isVisible]);

  // A browser reports Escape to the modal and to the window. Only the first call may close it.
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
        {/* Not a `Pressable`, which could be focused with the Tab key. */}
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

/**
 * The layer takes the focus when it opens. Otherwise a browser would focus the first button and
 * draw a ring around it.
 */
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
