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
import { DOUBLE_PRESS } from '@/utils/doublePress';
import { useBackHandler } from '../useBackHandler';
import { SheetPortal } from './SheetPortal';

/** How a screen opens and closes its sheet. */
export type BottomSheetModalRef = {
  present: () => void;
  dismiss: () => void;
  snapToIndex: (index: number) => void;
};

export type BottomSheetModalProps = Omit<BottomSheetProps, 'ref' | 'children' | 'onClose'> & {
  ref?: Ref<BottomSheetModalRef>;
  children: ReactNode;
  /** Stays at the end of what is visible, however high the sheet is; content needs room below it. */
  footer?: ReactNode;
  /** After the sheet has slid out, whoever closed it. */
  onDismiss?: () => void;
  /** With `enablePanDownToClose` false as well, only the caller and another screen close the sheet. */
  disableCloseByBackdropPress?: boolean;
};

/** Milliseconds in which a sheet slides out. */
const SLIDING = 250;

const Dimmed = () => <View style={styles.dimmed} />;

/** The sheet's library is large; nothing needs it before the first sheet opens. */
export const Sheet = lazyView(async () => ({ default: (await import('./Sheet')).Sheet }), Dimmed);

/**
 * Every sheet of the client. It is as high as its `snapPoints` say, and lies above everything but
 * messages. Its children render in a portal: the navigation reaches them, but other contexts, such
 * as a form, have to be provided again.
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
  // A second press on what has just closed would meet what lay below it.
  const [isCovering, setIsCovering] = useState(false);
  useEffect(() => {
    if (!isCovering) return undefined;
    const timer = setTimeout(() => setIsCovering(false), DOUBLE_PRESS - SLIDING);
    return () => clearTimeout(timer);
  }, [isCovering]);
  // The host draws open sheets side by side: without it, one that closes would take over the next.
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
      // Of a field below the sheet: it would cover what the sheet shows.
      Keyboard.dismiss();
      setIsOpen(true);
      // If it was presented again while it slid out, it returns.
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
  dimmed: { ...StyleSheet.absoluteFill, backgroundColor: '#000', opacity: 0.5 },
});
