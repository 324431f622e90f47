/*
 * Draws one toast and runs it from entry to exit. `visible` mounts it, and one frame later
 * `isHere` turns true, which moves and fades it in. The timer or the close button calls `hide`,
 * which turns `isHere` off and reports to `onHide` once the exit has played. `ToastProvider` then
 * drops `visible`, or changes the key so that a newer toast starts afresh.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { HIT_SLOP } from '@/design-system/utils/constants';
import { motion } from '@/platform/motion';
import type { ToastOptions } from './useToast';

type Props = ToastOptions & {
  /**
   * Nothing is drawn while this is false. Turning it on starts the entry and the countdown.
   */
  visible: boolean;
  /** It has left the screen. */
  onHide: () => void;
};

/**
 * Counted from the start of the entry, so about 4000 - 450 = 3550 ms remain once the toast has
 * stopped moving.
 */
const DURATION = 4000;
const DISTANCE = 50;
/**
 * Also the wait before `onHide`. It must cover the longest exit transition, or the toast would
 * vanish halfway; the fade of 300 ms fits within it.
 */
const LEAVING_MS = 350;

const entering = {
  fade: motion.getTransition(['opacity'], 400, [0.16, 1, 0.3, 1]),
  // Goes a little too far and comes back.
  move: motion.getTransition(['transform'], 450, [1 / 3, 1.5, 2 / 3, 1]),
};
const leaving = {
  fade: motion.getTransition(['opacity'], 300),
  move: motion.getTransition(['transform'], LEAVING_MS),
};

export function CustomToast({
  title,
  message,
  type,
  visible,
  onHide,
  actionLabel,
  onAction,
}: Props) {
  const { theme } = useAppContext();
  // True from the first frame after mounting until the exit begins. It is separate from `visible`
  // because the toast has to stay mounted while it moves out.
  const [isHere, setIsHere] = useState(false);
  const hide = () => {
    // Ignores a second call. If the toast is closed by hand at 3900 ms, the timer still fires at
    // 4000 ms, and `onHide` would otherwise be scheduled twice.
    if (!isHere) return;
    setIsHere(false);
    // The timeout keeps the `onHide` of this render, and `ToastProvider` relies on that: it
    // compares the options of that render with the current ones to notice a toast raised during
    // the exit.
    setTimeout(onHide, LEAVING_MS);
  };
  // The timer is set while `isHere` is still false. A plain `hide` from that render would return
  // at its check and the toast would stay; the effect event sees the latest state.
  const hideInTime = useEffectEvent(hide);
  // Depends on `visible` alone, so the render in which `isHere` changes doesn't restart the
  // countdown.
  useEffect(() => {
    if (!visible) return undefined;
    // The first frame is drawn lower and unseen, so that there is a way to move in.
    const frame = requestAnimationFrame(() => setIsHere(true));
    const timer = setTimeout(() => hideInTime(), DURATION);
    // Runs when `visible` turns off or the toast unmounts, so neither the frame nor the countdown
    // outlives it.
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [visible]);

  // Has to stay below the hooks, which must run in the same order in every render.
  if (!visible) return null;
  const { fade, move } = isHere ? entering : leaving;
  // Picks colours and icon by `type`. Whatever is neither an error nor a warning, including a
  // missing type, looks like a success.
  const look = {
    error: {
      box: { backgroundColor: theme.Error50, borderColor: theme.borderError },
      icon: <Icon icon={IconEnum.CircleExclamationSolid} size={4} appearance="stateDanger" />,
    },
    warning: {
      box: { backgroundColor: appColors.WarningYellowLight, borderColor: theme.WARNING },
      icon: <Icon icon={IconEnum.TriangleExclamationSolid} size={4} appearance="stateWarning" />,
    },
    success: {
      box: { backgroundColor: appColors.Success50, borderColor: theme.SUCCESS_DEFAULT },
      icon: <Icon icon={IconEnum.CircleCheckSolid} size={4} appearance="stateSuccess" />,
    },
  }[type === 'error' || type === 'warning' ? type : 'success'];
  // Without a title the message takes the place beside the icon; with one it moves to a line
  // below.
  const text = <Typography variant="labelMedium">{message}</Typography>;

  // The outer view moves and the inner one fades, so each has its own timing: 450 and 400 ms on
  // the way in, 350 and 300 ms on the way out. The action button only calls `onAction` and doesn't
  // start the exit.
  return (
    <motion.View
      style={[styles.place, move, { transform: [{ translateY: isHere ? 0 : DISTANCE }] }]}
    >
      <motion.View role="alert" style={[styles.box, look.box, fade, { opacity: isHere ? 1 : 0 }]}>
        <View style={styles.texts}>
          <View style={styles.line}>
            {look.icon}
            <View style={styles.shrinking}>
              {title ? <Typography variant="titleMedium">{title}</Typography> : text}
            </View>
          </View>
          {title ? <View style={styles.belowTitle}>{text}</View> : null}
        </View>
        <View style={styles.line}>
          {actionLabel ? (
            <Button
              variant="secondary"
              size="s"
              text={actionLabel}
              onPress={onAction}
              style={{ backgroundColor: theme.WHITE, borderColor: appColors.cardBorder }}
            />
          ) : null}
          <Pressable
            role="button"
            aria-label="Close toast"
            hitSlop={HIT_SLOP}
            onPress={hide}
            style={styles.close}
          >
            <Icon icon={IconEnum.Xmark} size={4} appearance="primary" />
          </Pressable>
        </View>
      </motion.View>
    </motion.View>
  );
}

/**
 * The toast floats above the content, 20 from either side, so it is 320 wide on a screen of 360.
 * The texts may shrink, which makes a long message wrap instead of pushing the buttons out of the
 * box.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 100, start: 20, end: 20, zIndex: 999 },
  box: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderWidth: 1,
    borderRadius: 8,
  },
  texts: { flexShrink: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  belowTitle: { marginStart: 24 },
  close: { padding: 4 },
});
