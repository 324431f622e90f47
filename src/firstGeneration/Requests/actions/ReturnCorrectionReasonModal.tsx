import { useState } from 'react';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { useTranslation } from '@/i18n/useTranslation';
import { ReasonSheet } from '../../widgets/ReasonSheet/ReasonSheet';

type Props = {
  sheetRef: React.RefObject<BottomSheetModalRef | null>;
  closeModal: () => void;
  /** Sends it; the sheet stays until that has been done. */
  onReject: (reason: string) => void;
  isLoading: boolean;
};

/** Asks an approver what has to be corrected. */
export function ReturnCorrectionReasonModal({ sheetRef, closeModal, onReject, isLoading }: Props) {
  const { t } = useTranslation();
  const [reason, setReason] = useState('');
  return (
    <ReasonSheet
      ref={sheetRef}
      title={t('return_for_correction')}
      placeHolder={t('enter_the_correction_reason')}
      reason={reason}
      onChangeReason={setReason}
      isLoading={isLoading}
      isSubmitDisabled={reason.trim() === ''}
      onSubmit={() => onReject(reason)}
      onCancel={closeModal}
    />
  );
}
