/*
 * Shows a payslip report in a modal: a header with the net salary, then sections for earnings,
 * additions and deductions, and two buttons at the end. One `format` function, bound to the
 * report's currency, is shared by the header and the sections. Both buttons act on the same
 * employee and payslip ids, and both tell the parent about their progress through `loadingSetter`,
 * but they close the modal at different moments.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppModal } from '@/components/sheets/AppModal/AppModal';
import { formatAmountWithCurrencyCode } from '@/data/finance/currencies';
import { usePayslipDownload, useSendPayslipsByEmail } from '@/data/finance/payslipActions';
import type { PayslipReport } from '@/data/finance/payslipDetails';
import { Button } from '@/design-system/Button/Button';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import { PayslipModalHeader } from './PayslipModalHeader';
import { PayslipModalSection } from './PayslipModalSection';

type Props = {
  showModal: boolean;
  onClose: () => void;
  /** The employee whose payslip it is. */
  userId: number;
  payslipID: number;
  /** Called when a download or an e-mail starts and ends, so that the parent can show it. */
  loadingSetter?: (isLoading: boolean) => void;
  /**
   * May be absent: the header then has no month or payment method, and the sections draw nothing.
   */
  payslipDetails: PayslipReport | null | undefined;
};

/** A payslip above the screen that opened it, with buttons to download it or send it by e-mail. */
export function PayslipModal({
  showModal,
  onClose,
  userId,
  payslipID,
  loadingSetter,
  payslipDetails: report,
}: Props) {
  const { t } = useTranslation();
  const { paddingBottom } = useSafeAreaStyles();
  const payslip = { employeeId: userId, payslipId: payslipID };
  // `isPending` drives the spinner of the download button, while `isBusy` disables both buttons,
  // so no e-mail can be requested from here while a download is busy.
  const { isBusy, isPending, mutate: download } = usePayslipDownload(payslip);
  const { mutate: sendByEmail } = useSendPayslipsByEmail(payslip);
  const code = report?.employee?.currency?.code;
  // Accepts a missing amount, since every figure is read from a report that may not be there.
  const format = (amount: number | null | undefined) => formatAmountWithCurrencyCode(amount, code);

  // The modal stays open during the download, so its button can show the spinner, and closes once
  // the call has finished.
  async function onDownloadPaySlip() {
    loadingSetter?.(true);
    await download();
    loadingSetter?.(false);
    onClose();
  }
  // Here the modal closes first and the sending goes on behind it. From then on `loadingSetter` is
  // what shows progress, which is why it is called after `onClose` and again when the call has
  // finished.
  async function onSendByEmail() {
    onClose();
    loadingSetter?.(true);
    await sendByEmail();
    loadingSetter?.(false);
  }

  return (
    <AppModal isVisible={showModal} onClose={onClose}>
      <View style={styles.card}>
        <PayslipModalHeader report={report} format={format} onClose={onClose} />
        <ScrollView contentContainerStyle={[styles.body, paddingBottom]}>
          <PayslipModalSection
            title={t('total_earnings')}
            part={report?.earnings}
            total={report?.total_earnings}
            format={format}
          />
          <PayslipModalSection
            title={t('total_additions')}
            part={report?.additions}
            total={report?.total_additions}
            format={format}
          />
          <PayslipModalSection
            title={t('total_deductions')}
            part={report?.deductions}
            total={report?.total_deductions}
            format={format}
            isTaken
          />
          <View style={styles.buttons}>
            <Button
              variant="secondary"
              text={t('download')}
              loading={isPending}
              disabled={isBusy}
              onPress={() => void onDownloadPaySlip()}
              style={styles.button}
            />
            <Button
              variant="secondary"
              text={t('send_by_email')}
              disabled={isBusy}
              onPress={() => void onSendByEmail()}
              style={styles.button}
            />
          </View>
        </ScrollView>
      </View>
    </AppModal>
  );
}

/**
 * The card takes 90% of the screen's height, 720 of 800 for instance, and its content scrolls
 * within that. `overflow` clips the coloured header to the rounded top corners.
 */
const styles = StyleSheet.create({
  card: {
    height: SCREEN_HEIGHT * 0.9,
    borderTopStartRadius: 8,
    borderTopEndRadius: 8,
    overflow: 'hidden',
    backgroundColor: appColors.WHITE,
  },
  body: { flexGrow: 1, padding: 16, gap: 24 },
  buttons: { flexDirection: 'row', gap: 8, marginTop: 8, marginBottom: 32 },
  // The width follows the text, because the Arabic labels differ in length.
  button: { flexGrow: 1, flexBasis: 'auto' },
});
