/*
 * Draws the toasts raised through `showToast` while this host is the one mounted last, with a look
 * of its own for each outcome. The component only picks looks, distances and a duration;
 * `ToastHost` registers itself, times the toast and animates it. A `position` named by the toast
 * itself wins over the prop.
 */
import { StyleSheet } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { TextStyles } from '@/design-system/text/fontSizes/TextStyles';
import { CrossCircleFilled } from './CrossCircleFilled';
import { ToastHost } from './ToastHost';

const OFFSET = 80;
/**
 * Counted from when the toast was raised, not from when this host draws it: one raised 500 ms
 * before the host takes over stays 1500 ms more.
 */
const VISIBILITY_TIME = 2000;

/** For the lock and the screens that switch it on and off. */
export function BiometricsToastAlert({ position }: { position?: 'top' | 'bottom' }) {
  const text = TextStyles(useAppContext().theme).textSemiBold14White;
  return (
    <ToastHost
      looks={{
        success: { box: styles.success, text, numberOfLines: 2 },
        error: { box: styles.error, text, icon: <CrossCircleFilled size={18} /> },
      }}
      position={position}
      topOffset={OFFSET}
      bottomOffset={OFFSET}
      visibilityTime={VISIBILITY_TIME}
    />
  );
}

const styles = StyleSheet.create({
  success: {
    width: '90%',
    minHeight: 60,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 6,
    backgroundColor: appColors.GREEN,
  },
  error: {
    minHeight: 40,
    maxWidth: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: appColors.TextPrimary900,
  },
});
