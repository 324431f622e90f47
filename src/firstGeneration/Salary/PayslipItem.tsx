/*
 * Draws a card for one month's payslip with a button to view it and one to download it. The two
 * work differently: viewing is left to the parent, which gets `onView` and reports progress
 * through `isViewing`, whereas the download is started and tracked here. The header with the link
 * to all payslips can be hidden, as the list of payslips does.
 */
import { StyleSheet, View } from 'react-native';
import type { PayslipSummary } from '@/data/finance/payQueries';
import { usePayslipDownload } from '@/data/finance/payslipActions';
import { Button } from '@/design-system/Button/Button';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { LegacyCard } from '../widgets/LegacyCard/LegacyCard';
import { CardHeader } from './CardHeader';

type Props = {
  /** The employee whose payslip it is. */
  userId: number;
  item: PayslipSummary;
  /** Opens the list of all payslips. */
  onNavigate?: () => void;
  onView: () => void;
  hideHeader?: boolean;
  /**
   * Shows the spinner on the view button and disables it, so that a second press can't ask for the
   * same payslip again.
   */
  isViewing?: boolean;
};

/** One month's payslip. */
export function PayslipItem({
  userId,
  item,
  onNavigate,
  onView,
  hideHeader = false,
  isViewing = false,
}: Props) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  // Bound to the employee and this payslip up front, so `download` needs no arguments.
  const { isBusy: isDownloading, mutate: download } = usePayslipDownload({
    employeeId: userId,
    payslipId: item.id,
  });
  // Also added to the accessibility labels of both buttons: in a list of payslips, 'View' alone
  // wouldn't tell a screen reader user which month is meant.
  const month = item.month_year_i18n ?? '';
  return (
    <LegacyCard>
      {!hideHeader && (
        <CardHeader title={t('payslips')} linkText={t('all_payslips')} onNavigate={onNavigate} />
      )}
      <CustomText text={t('month')} style={text.textRegular16Gray500} />
      <CustomText text={month} style={text.textSemiBold24GRAY900} />
      <View style={styles.buttons}>
        <Button
          text={t('view')}
          accessibilityLabel={`${t('view')} ${month}`}
          loading={isViewing}
          disabled={isViewing}
          onPress={onView}
          style={layoutSharedStyles.flex}
        />
        <Button
          variant="secondary"
          text={t('download')}
          accessibilityLabel={`${t('download')} ${month}`}
          loading={isDownloading}
          disabled={isDownloading}
          onPress={() => void download()}
          style={layoutSharedStyles.flex}
        />
      </View>
    </LegacyCard>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8, marginTop: 16 },
});
