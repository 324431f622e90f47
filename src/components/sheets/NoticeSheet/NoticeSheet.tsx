/*
 * Shows a centred icon, title, text and buttons in a bottom sheet that is as high as its content
 * or a given share of the screen, whichever is more. `visible` drives the sheet through an effect,
 * while the cross dismisses it directly through the ref. The owner learns of either through
 * `onDismiss`, and sets `visible` to false there so that a later change to true opens the sheet
 * again.
 */
import { Children, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar, type AvatarProps } from '@/design-system/Avatar/Avatar';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomSheetModal, type BottomSheetModalRef } from '../BottomSheetModal/BottomSheetModal';
import { NoHandle } from '../BottomSheetModal/NoHandle';
import { HANDLE_HEIGHT, useContentHeight } from '../BottomSheetModal/useContentHeight';
import { usePresentBottomSheet } from '../BottomSheetModal/usePresentBottomSheet';

export type NoticeSheetProps = {
  visible: boolean;
  icon: AvatarProps['icon'];
  color?: AvatarProps['color'];
  /**
   * When absent or empty, no title is rendered and the body follows the icon.
   */
  title?: string;
  /**
   * Rendered inside a `Typography`, so a string or nested text takes its centred secondary style.
   */
  body: ReactNode;
  /** Whether the sheet can also be closed without one of its buttons. */
  isClosable?: boolean;
  /** Shows a close button in the corner. */
  hasCross?: boolean;
  /** Minimum height, as a share of the screen's height. */
  minHeight?: number;
  /** Called when the sheet has closed, however it was closed. */
  onDismiss?: () => void;
  /** The buttons, from top to bottom. */
  children?: ReactNode;
};

/** A sheet with one message and the buttons that go with it. */
export function NoticeSheet({
  visible,
  icon,
  color,
  title,
  body,
  isClosable = true,
  hasCross = false,
  minHeight = 0,
  onDismiss,
  children,
}: NoticeSheetProps) {
  const { t } = useTranslation();
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  // Shared by the effect that follows `visible` and by the cross, which closes the sheet even when
  // `isClosable` is false.
  const sheet = useRef<BottomSheetModalRef>(null);
  // About the height of most notices.
  const { height, measure } = useContentHeight(320);

  usePresentBottomSheet(sheet, visible);

  // The measured height includes the handle, so the content's own minimum leaves it out. On a
  // screen 800 high with `minHeight` 0.5, the sheet is at least 400 and the content at least 380,
  // which is measured as 380 + 20 = 400. Content of 500 gives a sheet of 520.
  return (
    <BottomSheetModal
      ref={sheet}
      snapPoints={[Math.max(height, minHeight * SCREEN_HEIGHT)]}
      enablePanDownToClose={isClosable}
      disableCloseByBackdropPress={!isClosable}
      {...(!isClosable && { handleComponent: NoHandle })}
      onDismiss={onDismiss}
    >
      <View
        onLayout={measure}
        style={[
          paddingBottomHorizontal,
          styles.content,
          { minHeight: minHeight * SCREEN_HEIGHT - HANDLE_HEIGHT },
        ]}
      >
        {hasCross ? (
          <Button
            variant="tertiary"
            iconLeading={IconEnum.Xmark}
            accessibilityLabel={t('label.close')}
            onPress={() => sheet.current?.dismiss()}
            style={styles.cross}
          />
        ) : null}
        <Avatar
          variant="icon"
          icon={icon}
          color={color}
          size="xxl"
          style={layoutSharedStyles.selfCenter}
        />
        {title ? (
          <Typography variant="titleLarge" align="center">
            {title}
          </Typography>
        ) : null}
        <Typography align="center" appearance="secondary">
          {body}
        </Typography>
        {Children.toArray(children).length > 0 && <View style={styles.buttons}>{children}</View>}
      </View>
    </BottomSheetModal>
  );
}

/**
 * The cross is positioned absolutely, so it takes no room in the column and doesn't push the icon
 * down. `justifyContent` matters when `minHeight` makes the content's box higher than what is in
 * it.
 */
const styles = StyleSheet.create({
  content: { gap: 8, justifyContent: 'center' },
  cross: { position: 'absolute', top: 0, end: 4, zIndex: 1 },
  buttons: { gap: 12, marginTop: 16 },
});
