/*
 * Shows a bottom sheet with a drawing in a coloured circle, a title, a text and the caller's
 * buttons. `visible` and the sheet's ref go to `usePresentBottomSheet`, which presents the sheet.
 * The content reports its layout to `useContentHeight`, whose height is the sheet's single snap
 * point. Swiping is switched off, so the sheet is left through the caller's buttons or, if
 * allowed, the backdrop.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BottomSheetModal,
  type BottomSheetModalRef,
} from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import {
  HANDLE_HEIGHT,
  useContentHeight,
} from '@/components/sheets/BottomSheetModal/useContentHeight';
import { usePresentBottomSheet } from '@/components/sheets/BottomSheetModal/usePresentBottomSheet';
import { Picture } from '@/design-system/images/Picture';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
import { appColors } from '@/design-system/palette/appColors';
import { CustomText } from '@/design-system/text/CustomText';
import { fontSizes } from '../fontSizes';

type Props = {
  visible: boolean;
  /** The least height of the sheet, as a fraction of the screen's height. */
  minHeight: number;
  drawing: string;
  color: string;
  background: string;
  title: string;
  body: string;
  /**
   * Off by default, so a caller that leaves it out must offer a way to close the sheet among the
   * buttons.
   */
  isClosedByBackdrop?: boolean;
  /**
   * Passed straight to the sheet. `GenericDeviceRegistrationSheet` uses one callback for this and
   * for its button, so that callback has to cope with two calls.
   */
  onDismiss?: () => void;
  /** The buttons, top to bottom. */
  children: ReactNode;
};

/** A sheet about the link between a device and an employee. It can't be closed by a swipe. */
export function DeviceNotice({
  visible,
  minHeight,
  drawing,
  color,
  background,
  title,
  body,
  isClosedByBackdrop = false,
  onDismiss,
  children,
}: Props) {
  const { paddingBottom } = useSafeAreaStyles();
  const sheet = useRef<BottomSheetModalRef>(null);
  // The fraction becomes a length: 0.45 on a screen 800 high gives 360. The content's own least
  // height is that minus `HANDLE_HEIGHT`, since the handle takes up part of the sheet.
  const room = minHeight * SCREEN_HEIGHT;
  // `measure` must stay on the view that wraps all the content, or the height would leave out
  // parts of it.
  const { height, measure } = useContentHeight(room);
  usePresentBottomSheet(sheet, visible);
  return (
    <BottomSheetModal
      ref={sheet}
      snapPoints={[height]}
      enablePanDownToClose={false}
      disableCloseByBackdropPress={!isClosedByBackdrop}
      handleIndicatorStyle={styles.handle}
      onDismiss={onDismiss}
    >
      <View
        onLayout={measure}
        style={[styles.content, paddingBottom, { minHeight: room - HANDLE_HEIGHT }]}
      >
        <View style={[styles.circle, { backgroundColor: background }]}>
          <Picture source={drawing} size={20} color={color} />
        </View>
        <CustomText role="heading" text={title} style={[fontSizes.semiBold20, styles.title]} />
        <CustomText text={body} style={[fontSizes.regular16, styles.body]} />
        <View style={styles.buttons}>{children}</View>
      </View>
    </BottomSheetModal>
  );
}

/**
 * The handle is made transparent and not removed, so it still takes up its space above the
 * content.
 */
const styles = StyleSheet.create({
  handle: { opacity: 0 },
  content: {
    width: '90%',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 24,
    borderRadius: 20,
  },
  title: { marginBottom: 16, color: appColors.BLACK, textAlign: 'center' },
  body: { marginBottom: 24, color: appColors.GrayModern600, textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: 12 },
});
