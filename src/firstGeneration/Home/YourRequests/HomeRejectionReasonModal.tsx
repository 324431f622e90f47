import { type RefObject, useState } from 'react';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { useTranslation } from '@/i18n/useTranslation';
import { ReasonSheet } from '../../widgets/ReasonSheet/ReasonSheet';

type Props = {
  sheetRef: RefObject<BottomSheetModalRef | null>;
  /** Whose request it is: another one's reason starts empty. */
  requestId: number | undefined;
  isLoading: boolean;
  closeModal: () => void;
  /** The owner closes the sheet when that is done. */
  onReject: (reason: string) => void;
};

/** Asks why a request is rejected. What was typed stays when that fails. */
export function HomeRejectionReasonModal({
  sheetRef,
  requestId,
  isLoading,
  closeModal,
  onReject,
}: Props) {
  const { t } = useTranslation();
  const [held, setHeld] = useState({ reason: '', requestId });
  if (held.requestId !== requestId) setHeld({ reason: '', requestId });
  return (
    <ReasonSheet
      ref={sheetRef}
      title={t('rejection_reason')}
      placeHolder={t('enter_the_rejection_resaon')}
      reason={held.reason}
      onChangeReason={(reason) => setHeld({ reason, requestId })}
      isLoading={isLoading}
      isSubmitDisabled={isLoading}
      onSubmit={() => onReject(held.reason)}
      onCancel={closeModal}
    />
  );
}
