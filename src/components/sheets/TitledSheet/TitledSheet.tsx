import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/design-system/Icon/Icon';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { KeptClear } from '@/design-system/Toast/KeptClear';
import { Typography } from '@/design-system/Typography/Typography';
import { FooterButtons } from '../../frames/KeyboardFooter/FooterButtons';
import { BottomSheetModal, type BottomSheetModalRef } from '../BottomSheetModal/BottomSheetModal';
import { NoHandle } from '../BottomSheetModal/NoHandle';
import { useContentHeight } from '../BottomSheetModal/useContentHeight';
import { usePresentBottomSheet } from '../BottomSheetModal/usePresentBottomSheet';
import { SheetCross } from './SheetCross';

type Props = {
  isVisible: boolean;
  title: string;
  /** A member of `IconEnum`, shown as a warning before the title. */
  icon?: string;
  /** Called when the sheet has closed, however it was closed. */
  onClose: () => void;
  /** Makes the sheet almost as high as the screen. By default it fits its content. */
  isTall?: boolean;
  /**
   * The sheet can't be pulled down, so that typed text or ticked options aren't lost by accident.
   */
  isFixed?: boolean;
  children: ReactNode;
};

/** A sheet with a title and a close button. Its children are remounted each time it opens. */
export function TitledSheet({
  isVisible,
  title,
  icon,
  onClose,
  isTall = false,
  isFixed = false,
  children,
}: Props) {
  const { top } = useSafeAreaInsets();
  const { paddingBottom } = useSafeAreaStyles();
  const sheet = useRef<BottomSheetModalRef>(null);
  const { height, measure } = useContentHeight(280);
  usePresentBottomSheet(sheet, isVisible);

  return (
    <BottomSheetModal
      ref={sheet}
      snapPoints={[isTall ? SCREEN_HEIGHT - top - layoutPadding : height]}
      onDismiss={onClose}
      enablePanDownToClose={!isFixed}
      {...(isFixed && { handleComponent: NoHandle })}
    >
      <View style={[isTall && layoutSharedStyles.flex, paddingBottom]} onLayout={measure}>
        <KeptClear style={styles.header}>
          {icon ? <Icon icon={icon} size={6} appearance="stateWarning" /> : null}
          <Typography variant="titleMedium" style={layoutSharedStyles.flex}>
            {title}
          </Typography>
          <SheetCross onPress={() => sheet.current?.dismiss()} />
        </KeptClear>
        {children}
      </View>
    </BottomSheetModal>
  );
}

/** Buttons below the sheet's scrolling content, the main one first. */
export const SheetFooter = ({ children }: { children: ReactNode }) => (
  <View style={styles.footer}>
    <FooterButtons>{children}</FooterButtons>
  </View>
);

const styles = StyleSheet.create({
  footer: { paddingHorizontal: layoutPadding, paddingTop: 12 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: layoutPadding,
    paddingBottom: 8,
  },
});
