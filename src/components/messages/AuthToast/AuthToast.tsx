/*
 * Configures a `ToastHost` with two looks, success and error, which share their box and text style
 * and differ in width and line limit. It keeps no state of its own.
 */
import { StyleSheet } from 'react-native';
import { ToastHost } from '@/components/messages/ToastAlert/ToastHost';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { TextStyles } from '@/design-system/text/fontSizes/TextStyles';

/**
 * Used for both edges, so the distance is the same whichever `position` is chosen.
 */
const OFFSET = 40;
const VISIBILITY_TIME = 2000;

/** Draws what the screens on the way in raise with `toastFailure` and `saySuccess`. */
export function AuthToast({ position = 'bottom' }: { position?: 'top' | 'bottom' }) {
  // Built while rendering because the base style depends on the current theme. The centring comes
  // last so that it wins.
  const text = [TextStyles(useAppContext().theme).textSemiBold14White, styles.text];
  return (
    <ToastHost
      looks={{
        success: { box: [styles.box, styles.success], text, numberOfLines: 2 },
        error: { box: [styles.box, styles.error], text },
      }}
      position={position}
      topOffset={OFFSET}
      bottomOffset={OFFSET}
      visibilityTime={VISIBILITY_TIME}
    />
  );
}

/**
 * `minHeight` lets the box grow with its text. A radius of 30 is more than half of 45, so a single
 * line gets fully round ends. Errors get the wider box and no line limit.
 */
const styles = StyleSheet.create({
  // The service's words may need a second line.
  box: {
    minHeight: 45,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderRadius: 30,
    backgroundColor: appColors.TextPrimary900,
  },
  success: { width: '75%' },
  error: { width: '85%' },
  text: { textAlign: 'center' },
});
