import type { RefObject } from 'react';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { useTranslation } from '@/i18n/useTranslation';
import { ReasonSheet } from '../../widgets/ReasonSheet/ReasonSheet';
import { useReasonDraft } from '../../widgets/ReasonSheet/reasonDrafts';

type Props = {
  sheetRef: RefObject<BottomSheetModalRef | null>;
  requestId: number | string | undefined;
  isLoading: boolean;
  closeModal: () => void;
  /** Called after the sheet has closed, for whatever reason. */
  onDismiss: () => void;
  /** Sends the rejection. The parent closes the sheet after a success. */
  onReject: (reason: string) => void;
};

/** Asks why a request is rejected. */
export function HomeRejectionReasonModal({
  sheetRef,
  requestId,
  isLoading,
  closeModal,
  onDismiss,
  onReject,
}: Props) {
  const { t } = useTranslation();
  const [{ reason }, setHeld] = useReasonDraft('rejection', requestId, { reason: '' });
  return (
    <ReasonSheet
      ref={sheetRef}
      title={t('rejection_reason')}
      placeHolder={t('enter_the_rejection_resaon')}
      reason={reason}
      onChangeReason={(typed) => setHeld({ reason: typed })}
      isLoading={isLoading}
      isSubmitDisabled={isLoading}
      onSubmit={() => onReject(reason)}
      onCancel={closeModal}
      onDismiss={onDismiss}
    />
  );
}
