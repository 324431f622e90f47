import type { RefObject } from 'react';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { getRequestUses } from '@/data/requests/rights/getRequestUses';
import { useTranslation } from '@/i18n/useTranslation';
import { LabelledCheckBox } from '../widgets/LabelledCheckBox/LabelledCheckBox';
import { ReasonSheet } from '../widgets/ReasonSheet/ReasonSheet';
import { useReasonDraft } from '../widgets/ReasonSheet/reasonDrafts';

type SheetRef = RefObject<BottomSheetModalRef | null>;

type Props = {
  /** The parent opens the sheet through this ref. */
  sheetRef: SheetRef;
  dismissModal: () => void;
  /** Called after the sheet has closed, for whatever reason. */
  onDismiss?: () => void;
  /** Called with the reason. The parent checks it, sends it and shows a failure. */
  onReject: (reason: string, returnForCorrection: boolean, sheetRef: SheetRef) => void;
  /** Needed to offer a return for correction instead of a rejection. */
  requestDetails?: Pick<RequestDetails, 'id' | 'can_return_for_correction' | 'request_type'>;
  /** The id of the request, where `requestDetails` is missing. */
  requestId?: number | string;
  isLoading?: boolean;
};

const EMPTY = { reason: '', returnForCorrection: false };

/** Asks an approver for the reason why a request is rejected or returned for correction. */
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
  const [held, setHeld] = useReasonDraft('rejection', requestId, EMPTY);
  const { reason, returnForCorrection } = held;
  const canReturn = getRequestUses(requestDetails ?? {}).canReturnForCorrection;

  return (
    <ReasonSheet
      ref={sheetRef}
      title={t('rejection_reason')}
      placeHolder={t('enter_the_rejection_resaon')}
      reason={reason}
      onChangeReason={(typed) => setHeld({ ...held, reason: typed })}
      isLoading={isLoading}
      isSubmitDisabled={canReturn && returnForCorrection && reason.trim() === ''}
      onSubmit={() => {
        onReject(reason, canReturn && returnForCorrection, sheetRef);
        dismissModal();
      }}
      onCancel={dismissModal}
      onDismiss={() => {
        if (requestId === undefined) setHeld(undefined);
        onDismiss?.();
      }}
    >
      {canReturn ? (
        <LabelledCheckBox
          title={t('return_for_correction')}
          subtitle={t('return_for_correction_subtitle')}
          toggle={returnForCorrection}
          setToggle={(isTicked) => setHeld({ ...held, returnForCorrection: isTicked })}
        />
      ) : null}
    </ReasonSheet>
  );
}
