import { useEffect, useEffectEvent, useState } from 'react';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { toastFailure } from '@/components/messages/toastFailure';
import { usePayslipDetails } from '@/data/finance/payslipDetails';
import { useTranslation } from '@/i18n/useTranslation';
import { PayslipModal } from './PayslipModal';

const NONE = 0;

/** Opens somebody's payslips over a screen, which draws `viewer` as its last part. */
export function usePayslipViewer(userId: number) {
  const { t } = useTranslation();
  const [payslipId, setPayslipId] = useState(NONE);
  // The chosen payslip stays on the modal while that slides out.
  const [isWanted, setIsWanted] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  const { data, error, isFetching } = usePayslipDetails(userId, payslipId);

  const isMissing = isWanted && !data && !isFetching;
  const giveUp = useEffectEvent(() => {
    toastFailure(error, { title: t('label.404_title') });
    setIsWanted(false);
    // The next press asks for it anew.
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
    /** A payslip is on its way. */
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
