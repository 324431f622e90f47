import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { useTranslation } from '@/i18n/useTranslation';
import { ReasonSheet } from '../../widgets/ReasonSheet/ReasonSheet';
import { useReasonDraft } from '../../widgets/ReasonSheet/reasonDrafts';

type Props = {
  sheetRef: React.RefObject<BottomSheetModalRef | null>;
  requestId?: number | string;
  closeModal: () => void;
  /** Sends the reason. The sheet stays open until the service has accepted it. */
  onReject: (reason: string) => void;
  isLoading: boolean;
};

/** Asks an approver what has to be corrected in the request. */
export function ReturnCorrectionReasonModal({
  sheetRef,
  requestId,
  closeModal,
  onReject,
  isLoading,
}: Props) {
  const { t } = useTranslation();
  const [reason, setReason] = useReasonDraft('correction', requestId, '');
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
