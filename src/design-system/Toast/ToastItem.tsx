import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { appState } from '@/platform/appState';
import { motion } from '@/platform/motion';
import { DOUBLE_PRESS } from '@/utils/doublePress';
import { ToastContent } from './ToastContent';
import { closeToast, type QueuedToast, removeToast } from './toastQueue';
import { useSwipeAway } from './useSwipeAway';
import { useToastThemedStyles } from './useToastThemedStyles';

const MOVE_MS = 200;
const DISTANCE = 24;

const moving = motion.getTransition(['opacity', 'transform'], MOVE_MS);

/** One toast on its way in, on screen and on its way out. */
export function ToastItem({ toast }: { toast: QueuedToast }) {
  const { id, duration, shownAt, position, isLeaving, closeOnClick, onPress, content } = toast;
  const { themedStyles } = useToastThemedStyles();
  const [isIn, setIsIn] = useState(false);
  const { offset, panHandlers } = useSwipeAway(position, () => closeToast(id));

  const onShow = useEffectEvent(() => toast.onShow?.());
  const onHide = useEffectEvent(() => toast.onHide?.());
  useEffect(() => {
    // The first frame is outside the screen, so that the transition has a start.
    const frame = requestAnimationFrame(() => setIsIn(true));
    onShow();
    return () => cancelAnimationFrame(frame);
  }, []);

  useEffect(() => {
    if (isLeaving || duration === Number.POSITIVE_INFINITY) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const count = (time: number) => {
      clearTimeout(timer);
      if (appState.current === 'active') timer = setTimeout(() => closeToast(id), time);
    };
    // Opening a sheet mounts the toasts again; that must not restart their time.
    count(Math.max(0, shownAt + duration - Date.now()));
    // Whoever looks at another app meanwhile would never see it.
    const stop = appState.subscribe(() => count(duration));
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [id, duration, shownAt, isLeaving]);

  useEffect(() => {
    if (!isLeaving) return undefined;
    // The next one moves up only when a second press can't meet it any more.
    const timer = setTimeout(() => {
      removeToast(id);
      onHide();
    }, DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, [id, isLeaving]);

  // What is leaving still keeps its place, and takes no second press.
  const press = onPress && (() => void (isLeaving || onPress()));
  const isHere = isIn && !isLeaving;
  const away = position === 'top' ? -DISTANCE : DISTANCE;
  const { x, y } = offset ?? { x: 0, y: isHere ? 0 : away };
  return (
    // Its place stays while it slides away: a second press would meet the screen below.
    <View style={themedStyles.defaultPressable}>
      <motion.View
        {...(toast.swipeToDismiss ? panHandlers : {})}
        style={[
          { opacity: isHere ? 1 : 0, transform: [{ translateX: x }, { translateY: y }] },
          // No transition while it is swiped.
          offset && !isLeaving ? null : moving,
        ]}
      >
        <ToastContent
          {...content}
          onClose={() => closeToast(id)}
          onPress={closeOnClick ? () => closeToast(id) : press}
        />
      </motion.View>
    </View>
  );
}
