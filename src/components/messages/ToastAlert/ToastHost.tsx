import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CustomText } from '@/design-system/text/CustomText';
import { motion } from '@/platform/motion';
import { addHost, hideToast, type ToastRequest, useToastOf } from './toasts';

export type ToastLook = {
  box: StyleProp<ViewStyle>;
  text: StyleProp<TextStyle>;
  /** Drawn before the text. */
  icon?: ReactNode;
  /** Absent: as many as it takes. */
  numberOfLines?: number;
};

export type ToastHostProps = {
  looks: Record<ToastRequest['type'], ToastLook>;
  /** Where toasts go that name no position. */
  position?: 'top' | 'bottom';
  topOffset: number;
  bottomOffset: number;
  visibilityTime: number;
  /** Draws only what no screen's own host draws. */
  isAppWide?: boolean;
};

const DISTANCE = 24;
const moving = motion.getTransition(['opacity', 'transform'], 200);

/** Stands at the end of the tree that its toasts belong to. */
export function ToastHost({
  looks,
  position = 'top',
  topOffset,
  bottomOffset,
  visibilityTime,
  isAppWide,
}: ToastHostProps) {
  const [host] = useState(() => Symbol('toast host'));
  const toast = useToastOf(host);
  useEffect(() => addHost(host, isAppWide), [host, isAppWide]);
  const id = toast?.id;
  useEffect(() => {
    if (!toast) return undefined;
    const rest = toast.shownAt + visibilityTime - Date.now();
    const timer = setTimeout(() => hideToast(toast.id), rest);
    return () => clearTimeout(timer);
  }, [toast, visibilityTime]);

  // The first frame is lower and transparent, so that the transition has a start.
  const [arrivedId, setArrivedId] = useState<number>();
  useEffect(() => {
    const frame = requestAnimationFrame(() => setArrivedId(id));
    return () => cancelAnimationFrame(frame);
  }, [id]);

  if (!toast) return null;
  const look = looks[toast.type];
  const isTop = (toast.position ?? position) === 'top';
  const isHere = arrivedId === id;
  const away = isTop ? -DISTANCE : DISTANCE;
  return (
    <View style={[styles.place, isTop ? { top: topOffset } : { bottom: bottomOffset }]}>
      <motion.View
        key={id}
        role="alert"
        style={[
          styles.box,
          look.box,
          moving,
          { opacity: isHere ? 1 : 0, transform: [{ translateY: isHere ? 0 : away }] },
        ]}
      >
        {look.icon}
        <CustomText text={toast.text1} numberOfLines={look.numberOfLines} style={look.text} />
      </motion.View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    start: 0,
    end: 0,
    zIndex: 1000,
    alignItems: 'center',
    // What lies under a toast stays pressable.
    pointerEvents: 'none',
  },
  box: {
    boxShadow: '0px 4px 12px rgba(16, 24, 40, 0.16)',
  },
});
