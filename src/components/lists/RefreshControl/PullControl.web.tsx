/*
 * Wraps the scroll view in a clipped box on which `usePull` listens for the gesture. The hook gets
 * both refs and writes the spinner's transform straight to its DOM node, so following the finger
 * causes no render here. Once `refreshing` turns true, the `resting` style takes over and keeps
 * the spinner in view until the caller turns it off again.
 */
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { Pressable, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { motion } from '@/platform/motion';
import { Loader } from '../../messages/Loader/Loader';
import { usePull } from './usePull.web';

type Props = RefreshControlProps & { children?: ReactNode };

/**
 * Pull to refresh for the browser, which react-native-web lacks. It gets the scroll view as
 * `children`.
 */
export function PullControl({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor,
  style,
  children,
}: Props) {
  const { t } = useTranslation();
  const area = useRef<ComponentRef<typeof View>>(null);
  const spinner = useRef<ComponentRef<typeof View>>(null);
  // The unfocused button is made transparent rather than left out, since an unmounted button could
  // never receive the focus that reveals it.
  const [isFocused, setIsFocused] = useState(false);
  // Listening stops while a refresh runs, so a second pull can't start another one.
  usePull({ area, spinner, isEnabled: enabled && !refreshing, onRefresh });
  return (
    <View ref={area} style={[style, styles.area]}>
      {/* A refresh button for keyboards and screen readers, which can't pull. It is visible only
          while focused. */}
      <Pressable
        role="button"
        disabled={refreshing || !enabled}
        onPress={onRefresh}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[styles.button, !isFocused && styles.unseen]}
      >
        <Typography variant="labelMedium">{t('label.refresh')}</Typography>
      </Pressable>
      {children}
      <View
        ref={spinner}
        aria-hidden={!refreshing}
        style={[styles.spinner, moving, refreshing && styles.resting]}
      >
        <Loader size={20} color={String(tintColor)} />
      </View>
    </View>
  );
}

/**
 * Lets the spinner glide to its resting place and back. During a pull `usePull` sets the duration
 * to 0 ms, as the spinner would lag behind the finger otherwise.
 */
const moving = motion.getTransition(['transform'], 200);

const FLOATING = {
  position: 'absolute',
  zIndex: 2,
  alignSelf: 'center',
  backgroundColor: appColors.WHITE,
  boxShadow: '0px 2px 8px rgba(16, 24, 40, 0.2)',
} as const;

/**
 * The spinner waits 48 above the box, where `overflow` hides it, and rests at -48 + 64 = 16 below
 * the top edge. That 64 equals `FAR_ENOUGH` in `usePull`, so change them together: a pull of 106
 * px gives (106 - 10) / 1.5 = 64, just enough to refresh.
 */
const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  spinner: {
    ...FLOATING,
    top: -48,
    padding: 10,
    borderRadius: 20,
    pointerEvents: 'none',
  },
  resting: { transform: [{ translateY: 64 }] },
  button: { ...FLOATING, top: 8, paddingHorizontal: 16, paddingVertical: 12, borderRadius: 22 },
  unseen: { opacity: 0, pointerEvents: 'none' },
});
