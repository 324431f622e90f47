/*
 * Leads the user from the "create" button to a form or the camera through up to three sheets, of
 * which `steps` knows the open one. The first offers a report or a claim, the second offers
 * scanning or typing for a claim, and the third explains scanning until it has been confirmed
 * once. Each way out closes the sheets before it navigates, so that none is left open over the
 * next screen or on return.
 */
import { MenuSheet } from '@/components/sheets/MenuSheet/MenuSheet';
import type { Sheets } from '@/components/sheets/useSheets';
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

/**
 * The sheets for choosing between report and claim, for the way to enter a claim, and for the steps
 * of scanning.
 */
export type CreationStep = 'choice' | 'claim' | 'scanning';

/** The sheets between the "create" button and the form or camera. */
export function CreationSheets({ steps }: { steps: Sheets<CreationStep> }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const sendEvent = useSpendEvent('ExpenseClaim');
  // Both forms receive the scope that is selected in the store at that moment.
  const scope = useExpenseStore((state) => state.approvalScope);

  const createReport = () => {
    steps.close();
    // The form gets the translation key, not the translated text.
    const title = 'spend.action.create_expense_report';
    navigation.navigate('ExpenseReportsFormScreen', { title, scope });
  };
  const enterClaim = () => {
    steps.close();
    sendEvent('expense_claim_form_open_app');
    const title = 'spend.action.create_expense_claim';
    navigation.navigate('ExpenseClaimsFormScreen', { title, scope });
  };
  const openCamera = () => {
    steps.close();
    navigation.navigate('ReceiptScanningScreen');
  };
  // A flag that is missing or false leads to the explanation first; once it is true, the camera
  // opens directly.
  const scan = () => {
    if (getStorage().persist.getBoolean(HAS_SEEN_STEPS)) openCamera();
    else steps.open('scanning');
  };
  // The flag is written only here, so closing the explanation without starting leaves it unset and
  // the steps appear again next time.
  const start = () => {
    getStorage().persist.set(HAS_SEEN_STEPS, true);
    openCamera();
  };

  return (
    <>
      <MenuSheet
        {...steps.getProps('choice')}
        title={t('spend.label.create_new')}
        options={[
          { icon: IconEnum.ClipboardCheck, label: t('report'), onPress: createReport },
          {
            icon: IconEnum.Receipt,
            label: t('spend.label.expense'),
            onPress: () => steps.open('claim'),
          },
        ]}
      />
      <ExpenseBottomSheet
        {...steps.getProps('claim')}
        title={t('spend.action.create_expense_claim')}
        onScan={scan}
        onEnter={enterClaim}
      />
      <ReceiptScanningSteps {...steps.getProps('scanning')} onStart={start} />
    </>
  );
}
