import { type ComponentRef, type RefObject, useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import {
  BottomSheetModal,
  type BottomSheetModalRef,
} from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { SheetScrollView } from '@/components/sheets/BottomSheetModal/SheetScrollView';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { ReasonInputComponent } from '@/requests/form/ReasonInputComponent/ReasonInputComponent';
import { LabelledCheckBox } from '../widgets/LabelledCheckBox/LabelledCheckBox';

type SheetRef = RefObject<BottomSheetModalRef | null>;

type Props = {
  /** The owner presents the sheet through it. */
  sheetRef: SheetRef;
  dismissModal: () => void;
  /** After the sheet has closed, whoever closed it. */
  onDismiss?: () => void;
  /** The owner decides whether a reason is needed, sends it, and says how it went. */
  onReject: (reason: string, returnForCorrection: boolean, sheetRef: SheetRef) => void;
  /** Without it nobody is offered to return the request for correction. */
  requestDetails?: Pick<RequestDetails, 'id' | 'can_return_for_correction' | 'request_type'>;
  /**
   * Which request is rejected, where there are no details. What was typed for it is still there
   * when the sheet opens again, after a failure say; nobody else's request gets that reason.
   */
  requestId?: number | string;
  isLoading?: boolean;
};

const EMPTY = { reason: '', returnForCorrection: false };

/** Asks an approver why a request is rejected, or sent back to be corrected. */
export function RejectionReasonModal({
  sheetRef,
  dismissModal,
  onDismiss,
  onReject,
  requestDetails,
  requestId = requestDetails?.id,
  isLoading = false,
}: Props) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  const [held, setHeld] = useState({ ...EMPTY, requestId });
  if (held.requestId !== requestId) setHeld({ ...EMPTY, requestId });
  const { reason, returnForCorrection } = held;
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const canReturn =
    requestDetails?.can_return_for_correction === true &&
    requestDetails.request_type !== 'EwaRequest';

  return (
    <BottomSheetModal
      ref={sheetRef}
      snapPoints={['75%', '90%']}
      handleIndicatorStyle={styles.handle}
      enablePanDownToClose={false}
      onChange={(height) => {
        if (height === 0) input.current?.focus();
      }}
      onDismiss={() => {
        if (requestId === undefined) setHeld({ ...EMPTY, requestId });
        onDismiss?.();
      }}
    >
      <SheetScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <CustomText
          role="heading"
          text={t('rejection_reason')}
          style={[text.textSemiBold16Blackish, styles.title]}
        />
        <ReasonInputComponent
          ref={input}
          placeHolder={t('enter_the_rejection_resaon')}
          value={reason}
          onChangeText={(typed) => setHeld({ ...held, reason: typed })}
        />
        {canReturn ? (
          <LabelledCheckBox
            title={t('return_for_correction')}
            subtitle={t('return_for_correction_subtitle')}
            toggle={returnForCorrection}
            setToggle={(isTicked) => setHeld({ ...held, returnForCorrection: isTicked })}
          />
        ) : null}
        <CustomButton
          text={t('submit')}
          isLoading={isLoading}
          disabled={canReturn && returnForCorrection && reason === ''}
          onPress={() => {
            onReject(reason, canReturn && returnForCorrection, sheetRef);
            dismissModal();
          }}
        />
        <CustomButton
          text={t('cancel')}
          onPress={dismissModal}
          style={styles.cancel}
          textStyle={text.textSemiBold16Blackish}
        />
      </SheetScrollView>
    </BottomSheetModal>
  );
}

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
