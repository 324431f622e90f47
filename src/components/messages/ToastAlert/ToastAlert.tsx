/*
 * Configures a `ToastHost` with the looks and distances for toasts over ordinary screens. With
 * `isAppWide` the host is put first in the list of hosts, and since the last one draws, any other
 * mounted host takes over until it unmounts. Both distances grow with the safe area.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BELOW_TOP_BAR } from '@/design-system/layout/topBarSizes';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { ToastHost } from './ToastHost';

/**
 * Added to the bottom inset: with an inset of 34, a toast at the bottom ends 114 above the lower
 * edge.
 */
const ABOVE_THE_TABS = 80;
const VISIBILITY_TIME = 3000;

type Props = {
  /** The root's own, which gives way to any other. */
  isAppWide?: boolean;
  /**
   * Only the default for toasts that name no position; without it, `ToastHost` puts those at the
   * top.
   */
  position?: 'top' | 'bottom';
};

/** Draws what `showToast` raises. */
export function ToastAlert({ isAppWide, position }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const text = TextStyles(useAppContext().theme);
  return (
    <ToastHost
      isAppWide={isAppWide}
      position={position}
      looks={{
        success: {
          box: [styles.box, styles.success],
          text: text.textRegular14White,
          numberOfLines: 2,
        },
        error: {
          box: [styles.box, styles.error],
          text: text.textRegular14GrayModern600,
          numberOfLines: 2,
        },
      }}
      topOffset={top + BELOW_TOP_BAR}
      bottomOffset={bottom + ABOVE_THE_TABS}
      visibilityTime={VISIBILITY_TIME}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    width: '90%',
    minHeight: 60,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 6,
  },
  success: { backgroundColor: appColors.GrayUtility700 },
  error: { backgroundColor: appColors.Error50 },
});
