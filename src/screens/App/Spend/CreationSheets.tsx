import { MenuSheet } from '@/components/sheets/MenuSheet/MenuSheet';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getStorage } from '@/core/storage/getStorage';
import { PersistStorageKeysEnum } from '@/core/storage/storageKeys';
import { useExpenseStore } from '@/data/spend/useExpenseStore';
import { useSpendEvent } from '@/data/spend/useSpendEvent';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { ExpenseBottomSheet } from './ExpenseBottomSheet';
import { ReceiptScanningSteps } from './ReceiptScanningSteps';

const { HAS_SEEN_RECEIPT_SCANNING_STEPS: HAS_SEEN_STEPS } = PersistStorageKeysEnum;

/** A report or a claim; how the claim is entered; how receipts are scanned. */
export type CreationStep = 'choice' | 'claim' | 'scanning';

type Props = {
  step: CreationStep | undefined;
  setStep: (change: (step?: CreationStep) => CreationStep | undefined) => void;
};

/** The way from "create" to the form or the camera. */
export function CreationSheets({ step, setStep }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const sendEvent = useSpendEvent('ExpenseClaim');
  const scope = useExpenseStore((state) => state.approvalScope);
  const go = (next?: CreationStep) => setStep(() => next);
  // A sheet that slides out when the next has been opened already doesn't close that one.
  const close = (closed: CreationStep) => () =>
    setStep((open) => (open === closed ? undefined : open));

  const createReport = () => {
    go();
    const title = 'spend.action.create_expense_report';
    navigation.navigate('ExpenseReportsFormScreen', { title, scope });
  };
  const enterClaim = () => {
    go();
    sendEvent('expense_claim_form_open_app');
    const title = 'spend.action.create_expense_claim';
    navigation.navigate('ExpenseClaimsFormScreen', { title, scope });
  };
  const openCamera = () => {
    go();
    navigation.navigate('ReceiptScanningScreen');
  };
  const scan = () => {
    if (getStorage().persist.getBoolean(HAS_SEEN_STEPS)) openCamera();
    else go('scanning');
  };
  const start = () => {
    getStorage().persist.set(HAS_SEEN_STEPS, true);
    openCamera();
  };

  return (
    <>
      <MenuSheet
        isVisible={step === 'choice'}
        title={t('spend.label.create_new')}
        onClose={close('choice')}
        options={[
          { icon: IconEnum.ClipboardCheck, label: t('report'), onPress: createReport },
          {
            icon: IconEnum.Receipt,
            label: t('spend.label.expense'),
            onPress: () => go('claim'),
          },
        ]}
      />
      <ExpenseBottomSheet
        title={t('spend.action.create_expense_claim')}
        isVisible={step === 'claim'}
        onClose={close('claim')}
        onScan={scan}
        onEnter={enterClaim}
      />
      <ReceiptScanningSteps
        isVisible={step === 'scanning'}
        onClose={close('scanning')}
        onStart={start}
      />
    </>
  );
}
