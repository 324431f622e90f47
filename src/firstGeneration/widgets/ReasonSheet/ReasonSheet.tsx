/*
 * Shows a sheet with a text field for a reason, optional content of the caller, and two buttons.
 * The caller owns the text and opens and closes the sheet through `ref`, while the buttons only
 * call back. The sheet's one action of its own is to focus the field when it opens.
 */
import { type ComponentRef, type ReactNode, type Ref, useRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import {
  BottomSheetModal,
  type BottomSheetModalRef,
} from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { SheetScrollView } from '@/components/sheets/BottomSheetModal/SheetScrollView';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { ReasonInputComponent } from '@/requests/form/ReasonInputComponent/ReasonInputComponent';

type Props = {
  ref: Ref<BottomSheetModalRef>;
  title: string;
  placeHolder: string;
  reason: string;
  onChangeReason: (reason: string) => void;
  /** Shown between the reason and the buttons. */
  children?: ReactNode;
  /**
   * Locks the field and shows the progress on the submit button. "Cancel" remains available.
   */
  isLoading?: boolean;
  /**
   * The caller judges whether the reason will do. An empty one isn't refused here.
   */
  isSubmitDisabled: boolean;
  onSubmit: () => void;
  /**
   * Has to dismiss the sheet, because the button itself doesn't, and dragging the sheet down is
   * switched off as a way to close it.
   */
  onCancel: () => void;
  onDismiss?: () => void;
};

/** Asks for the reason why a request is rejected or sent back. */
export function ReasonSheet(props: Props) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  // With 'handled', a tap on a button works at once while the keyboard is open. By default the
  // first tap would only close the keyboard.
  return (
    <BottomSheetModal
      ref={props.ref}
      snapPoints={['75%', '90%']}
      handleIndicatorStyle={styles.handle}
      enablePanDownToClose={false}
      onChange={(height) => {
        // `height` is a place in `snapPoints`, so 0 stands for '75%'. The field is focused once
        // the sheet has got there, and again when it comes back down from '90%'.
        if (height === 0) input.current?.focus();
      }}
      onDismiss={props.onDismiss}
    >
      <SheetScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <CustomText
          role="heading"
          text={props.title}
          style={[text.textSemiBold16Blackish, styles.title]}
        />
        <ReasonInputComponent
          ref={input}
          placeHolder={props.placeHolder}
          value={props.reason}
          editable={!props.isLoading}
          onChangeText={props.onChangeReason}
        />
        {props.children}
        <CustomButton
          text={t('submit')}
          isLoading={props.isLoading}
          disabled={props.isSubmitDisabled}
          onPress={props.onSubmit}
        />
        <CustomButton
          text={t('cancel')}
          onPress={props.onCancel}
          style={styles.cancel}
          textStyle={text.textSemiBold16Blackish}
        />
      </SheetScrollView>
    </BottomSheetModal>
  );
}

/**
 * The margin of -6 reduces the gap of 16 between the two buttons to 10.
 */
const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  handle: { opacity: 0 },
  title: { textAlign: 'center' },
  cancel: {
    marginTop: -6,
    borderWidth: 1,
    borderColor: appColors.GRAY,
    backgroundColor: appColors.WHITE,
  },
});
