/*
 * Offers two actions on one payslip, downloading it and sending it by e-mail. Both hooks get the
 * same pair of ids. A toast confirms the e-mail through the callback handed to the sending hook.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaKeyboardFooter } from '@/components/frames/KeyboardFooter/SafeAreaKeyboardFooter';
import { usePayslipDownload, useSendPayslipsByEmail } from '@/data/finance/payslipActions';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';

type Props = { userId: number; payslipId: number };

/** The buttons that download a payslip or send it by e-mail. */
export function PayslipFooter({ userId, payslipId }: Props) {
  const { t } = useTranslation();
  // The screen's userId is renamed to employeeId here, the key that the action hooks take.
  const payslip = { employeeId: userId, payslipId };
  // Two flags with different reach: isBusy disables both buttons, so neither can be pressed during
  // a download that sets it, while isDownloading puts the spinner on the download button alone.
  const { isBusy, isPending: isDownloading, mutate: download } = usePayslipDownload(payslip);
  const { isPending: isSending, mutate: sendByEmail } = useSendPayslipsByEmail(payslip, () =>
    Toast.success({ description: t('payslip_sent_successfully') }),
  );
  // The void operators discard what the actions return, so the press handlers themselves return
  // nothing.
  return (
    <SafeAreaKeyboardFooter containerStyle={styles.footer}>
      <Button
        variant="secondary"
        iconLeading={IconEnum.ArrowDownToBracket}
        accessibilityLabel={t('download')}
        loading={isDownloading}
        disabled={isBusy}
        onPress={() => void download()}
      />
      <Button
        variant="secondary"
        iconLeading={IconEnum.Envelope}
        text={t('send_by_email')}
        loading={isSending}
        disabled={isBusy}
        onPress={() => void sendByEmail()}
        style={styles.mail}
      />
    </SafeAreaKeyboardFooter>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', gap: 8 },
  mail: { flex: 1 },
});
