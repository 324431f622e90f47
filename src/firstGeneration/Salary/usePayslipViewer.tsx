import { useEffect, useEffectEvent, useState } from 'react';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { toastFailure } from '@/components/messages/toastFailure';
import { usePayslipDetails } from '@/data/finance/payslipDetails';
import { useTranslation } from '@/i18n/useTranslation';
import { PayslipModal } from './PayslipModal';

const NONE = 0;

/**
 * Opens an employee's payslips above a screen, which has to render `viewer` as its last element.
 */
export function usePayslipViewer(userId: number) {
  const { t } = useTranslation();
  const [payslipId, setPayslipId] = useState(NONE);
  // Separate from the id, so that the modal still shows the payslip while it slides out.
  const [isWanted, setIsWanted] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  const { data, error, isFetching } = usePayslipDetails(userId, payslipId);

  const isMissing = isWanted && !data && !isFetching;
  const giveUp = useEffectEvent(() => {
    toastFailure(error, { title: t('label.404_title') });
    setIsWanted(false);
    // Resets the query, so that the next press requests the payslip again.
    setPayslipId(NONE);
  });
  useEffect(() => {
    if (isMissing) giveUp();
  }, [isMissing]);

  const isViewing = isWanted && !data && isFetching;
  return {
    view: (id: number) => {
      setPayslipId(id);
      setIsWanted(true);
    },
    /** True while the chosen payslip loads. */
    isViewing,
    viewer: (
      <>
        <PayslipModal
          showModal={isWanted && Boolean(data)}
          onClose={() => setIsWanted(false)}
          loadingSetter={setIsBusy}
          userId={userId}
          payslipDetails={data}
          payslipID={payslipId}
        />
        <LoadingModal loading={isViewing || isBusy} />
      </>
    ),
  };
}
