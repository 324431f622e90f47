import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { lazyView } from '@/core/loading/lazyView';
import { useScreenLeave } from '@/core/navigation/useScreenLeave';
import { appColors } from '@/design-system/palette/appColors';
import { DOUBLE_PRESS } from '@/utils/doublePress';
import { ScreenFallback } from '../../frames/ScreenFallback/ScreenFallback';
import { useBackHandler } from '../useBackHandler';
import { SheetPortal } from './SheetPortal';
import { SLIDING } from './sliding';

/** The methods with which a screen opens and closes its sheet. */
export type BottomSheetModalRef = {
  present: () => void;
  dismiss: () => void;
  snapToIndex: (index: number) => void;
};

export type BottomSheetModalProps = Omit<BottomSheetProps, 'ref' | 'children' | 'onClose'> & {
  ref?: Ref<BottomSheetModalRef>;
  children: ReactNode;
  /**
   * Fixed to the bottom of the visible part of the sheet, whatever its height. The content needs
   * bottom padding of the footer's height.
   */
  footer?: ReactNode;
  /** Called when the sheet has slid out, however it was closed. */
  onDismiss?: () => void;
  /**
   * With `enablePanDownToClose` false too, the person can't close the sheet. It closes only when
   * the caller or another screen does so.
   */
  disableCloseByBackdropPress?: boolean;
};

/** Dims the screen while the library loads. With `onRetry`, it says that this failed. */
const Dimmed = ({ onRetry }: { onRetry?: () => void }) => (
  <View style={styles.dimmed}>
    {onRetry ? (
      <View style={styles.failed}>
        <ScreenFallback onRetry={onRetry} />
      </View>
    ) : null}
  </View>
);

/** Loaded with the first sheet that opens, because the library is large. */
export const Sheet = lazyView(async () => ({ default: (await import('./Sheet')).Sheet }), Dimmed);

/**
 * The base of all sheets. It is as high as its `snapPoints` say, and lies above everything but
 * toasts. Its children render in a portal: they can use the navigation, but other contexts, such as
 * a form's, have to be provided again inside.
 */
export function BottomSheetModal({
  ref,
  footer,
  onDismiss,
  disableCloseByBackdropPress = false,
  enablePanDownToClose = true,
  ...others
}: BottomSheetModalProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Covers the screen for a moment after closing: the second press of a double press would
  // otherwise hit what lies below the sheet.
  const [isCovering, setIsCovering] = useState(false);
  useEffect(() => {
    if (!isCovering) return undefined;
    const timer = setTimeout(() => setIsCovering(false), DOUBLE_PRESS - SLIDING);
    return () => clearTimeout(timer);
  }, [isCovering]);
  // The portal host renders open sheets as siblings. Without a `key`, a sheet that opens while
  // another closes would take over its state.
  const id = useId();
  const sheet = useRef<Pick<BottomSheetModalRef, 'dismiss' | 'snapToIndex'>>(null);
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);

  // The library calls the handler that it had when it began to close, whatever has changed since.
  const latestOnDismiss = useRef(onDismiss);
  useLayoutEffect(() => {
    latestOnDismiss.current = onDismiss;
  }, [onDismiss]);
  const close = () => {
    setIsOpen(false);
    setIsCovering(true);
    latestOnDismiss.current?.();
  };
  const dismiss = () => {
    if (sheet.current) sheet.current.dismiss();
    else if (isOpen) close();
  };
  useImperativeHandle(ref, () => ({
    present: () => {
      // The keyboard of a field on the screen would cover the sheet.
      Keyboard.dismiss();
      setIsOpen(true);
      // Moves the sheet back in when it was presented again while sliding out.
      sheet.current?.snapToIndex(0);
    },
    dismiss,
    snapToIndex: (index) => sheet.current?.snapToIndex(index),
  }));

  useBackHandler(() => {
    if (enablePanDownToClose || !disableCloseByBackdropPress) dismiss();
    return true;
  }, isOpen);
  useScreenLeave(dismiss, isOpen);

  if (!isOpen) {
    return isCovering ? (
      <SheetPortal>
        <View style={StyleSheet.absoluteFill} />
      </SheetPortal>
    ) : null;
  }
  return (
    <SheetPortal>
      <NavigationContext key={id} value={navigation}>
        <NavigationRouteContext value={route}>
          <Sheet
            {...others}
            ref={sheet}
            footer={footer}
            onClose={close}
            isClosedByBackdrop={!disableCloseByBackdropPress}
            enablePanDownToClose={enablePanDownToClose}
          />
        </NavigationRouteContext>
      </NavigationContext>
    </SheetPortal>
  );
}

const styles = StyleSheet.create({
  dimmed: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  failed: {
    height: 240,
    borderTopStartRadius: 15,
    borderTopEndRadius: 15,
    backgroundColor: appColors.WHITE,
  },
});
