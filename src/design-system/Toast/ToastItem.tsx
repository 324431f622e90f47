import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { appState } from '@/platform/appState';
import { motion } from '@/platform/motion';
import { DOUBLE_PRESS } from '@/utils/doublePress';
import { ToastContent } from './ToastContent';
import { closeToast, isOutdated, type QueuedToast, removeToast } from './toastQueue';
import { useSwipeAway } from './useSwipeAway';
import { useToastThemedStyles } from './useToastThemedStyles';

const MOVE_MS = 200;
const DISTANCE = 24;

const moving = motion.getTransition(['opacity', 'transform'], MOVE_MS);

/** One toast, with its animations and its timer. */
export function ToastItem({ toast }: { toast: QueuedToast }) {
  const { id, duration, shownAt, position, isLeaving, closeOnClick, onPress, content } = toast;
  const { themedStyles } = useToastThemedStyles();
  const [isIn, setIsIn] = useState(false);
  const { offset, panHandlers } = useSwipeAway(position, () => closeToast(id));

  const onShow = useEffectEvent(() => toast.onShow?.());
  const onHide = useEffectEvent(() => toast.onHide?.());
  const isOld = useEffectEvent(() => isOutdated(toast));
  useEffect(() => {
    // The first frame shows the toast in its start position, which the transition needs.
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
    // The toasts are remounted when a sheet opens. So the timer continues from `shownAt` instead of
    // starting again.
    count(Math.max(0, shownAt + duration - Date.now()));
    // While another app is in front, the toast waits. Afterwards it stays for its full duration.
    const stop = appState.subscribe(() => (isOld() ? closeToast(id) : count(duration)));
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [id, duration, shownAt, isLeaving]);

  useEffect(() => {
    if (!isLeaving) return undefined;
    // The next toast moves up only after the time in which a double press would hit it.
    const timer = setTimeout(() => {
      removeToast(id);
      onHide();
    }, DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, [id, isLeaving]);

  // A closing toast ignores presses.
  const press = onPress && (() => void (isLeaving || onPress()));
  const isHere = isIn && !isLeaving;
  const away = position === 'top' ? -DISTANCE : DISTANCE;
  const { x, y } = offset ?? { x: 0, y: isHere ? 0 : away };
  return (
    // This view keeps its place while the toast slides away. The second press of a double press
    // would otherwise hit the screen below.
    <View style={themedStyles.defaultPressable}>
      <motion.View
        {...(toast.swipeToDismiss ? panHandlers : {})}
        style={[
          { opacity: isHere ? 1 : 0, transform: [{ translateX: x }, { translateY: y }] },
          // While it is swiped, the toast follows the finger without a transition.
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
