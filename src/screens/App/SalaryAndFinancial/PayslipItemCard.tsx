import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { PayslipSummary } from '@/data/finance/payQueries';
import { usePayslipDownload } from '@/data/finance/payslipActions';
import { Button } from '@/design-system/Button/Button';
import { Card } from '@/design-system/Card/Card';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  /** The employee whose payslip it is. */
  userId: number;
  item: PayslipSummary;
};

/** One month's payslip. A press opens it; its button downloads it. */
export function PayslipItemCard({ userId, item }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { isBusy, mutate: download } = usePayslipDownload({
    employeeId: userId,
    payslipId: item.id,
  });
  const month = item.month_year_i18n ?? '';
  const open = () => navigation.navigate('PayslipDetailsScreen', { userId, payslipID: item.id });
  return (
    // The card opens the payslip wherever it is pressed. Keyboards and screen readers use the arrow
    // button instead, because a card that is a button can't hold the download button.
    <Card interactive accessible={false} accessibilityRole="none" tabIndex={-1} onPress={open}>
      <View style={styles.row}>
        <Typography variant="titleSmall" accessibilityRole="text" style={layoutSharedStyles.flex}>
          {month}
        </Typography>
        <Button
          variant="tertiary"
          iconLeading={IconEnum.ArrowDownToBracket}
          accessibilityLabel={`${t('download')} ${month}`}
          loading={isBusy}
          disabled={isBusy}
          onPress={() => void download()}
        />
        <Button
          variant="tertiary"
          iconLeading={IconEnum.ChevronRight}
          flipIconLeadingForRTL
          accessibilityLabel={month}
          onPress={open}
          style={styles.arrow}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  arrow: { marginEnd: -12 },
});
