import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetModal as Sheet,
  type BottomSheetModalProps as SheetProps,
} from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { useBackHandler } from '../useBackHandler';

/** How a screen opens and closes its sheet. */
export type BottomSheetModalRef = Pick<Sheet, 'present' | 'dismiss' | 'snapToIndex'>;

export type BottomSheetModalProps = Omit<SheetProps, 'ref'> & {
  ref?: Ref<BottomSheetModalRef>;
  /** With `enablePanDownToClose` false as well, only the caller can close the sheet. */
  disableCloseByBackdropPress?: boolean;
};

/**
 * Every sheet of the client. It is as high as its `snapPoints` say. Its children are drawn outside
 * the screen, so a form's context has to be provided anew inside.
 */
export function BottomSheetModal({
  ref,
  disableCloseByBackdropPress = false,
  enablePanDownToClose = true,
  enableDynamicSizing = false,
  handleStyle,
  handleIndicatorStyle,
  onDismiss,
  ...others
}: BottomSheetModalProps) {
  const sheet = useRef<Sheet>(null);
  // From the call on, not from the end of the animation: a quick back press belongs to the sheet.
  const [isOpen, setIsOpen] = useState(false);
  const { themedStyles } = useBaseThemedStyles('BottomSheetModal', ({ colors }) =>
    StyleSheet.create({
      background: { backgroundColor: colors.sys.bg.primary },
      indicator: {
        width: 40,
        height: 4,
        borderRadius: 2,
        opacity: 0.3,
        backgroundColor: colors.sys.border.primary,
      },
    }),
  );
  useImperativeHandle(ref, () => ({
    present: (data) => {
      setIsOpen(true);
      sheet.current?.present(data);
    },
    dismiss: (settings) => sheet.current?.dismiss(settings),
    snapToIndex: (to, settings) => sheet.current?.snapToIndex(to, settings),
  }));

  const isClosable = enablePanDownToClose || !disableCloseByBackdropPress;
  useBackHandler(() => {
    if (isClosable) sheet.current?.dismiss();
    return true;
  }, isOpen);

  return (
    <Sheet
      backdropComponent={disableCloseByBackdropPress ? FixedBackdrop : ClosingBackdrop}
      backgroundStyle={themedStyles.background}
      {...others}
      ref={sheet}
      enablePanDownToClose={enablePanDownToClose}
      enableDynamicSizing={enableDynamicSizing}
      handleStyle={[styles.handle, handleStyle]}
      handleIndicatorStyle={[themedStyles.indicator, handleIndicatorStyle]}
      onDismiss={() => {
        setIsOpen(false);
        onDismiss?.();
      }}
    />
  );
}

const backdrop = { appearsOnIndex: 0, disappearsOnIndex: -1, opacity: 0.5 };

function ClosingBackdrop(props: BottomSheetBackdropProps) {
  return <BottomSheetBackdrop {...props} {...backdrop} pressBehavior="close" />;
}

function FixedBackdrop(props: BottomSheetBackdropProps) {
  return <BottomSheetBackdrop {...props} {...backdrop} pressBehavior="none" />;
}

const styles = StyleSheet.create({ handle: { paddingTop: 6, paddingBottom: 10 } });
