import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { PayslipSummary } from '@/data/finance/payQueries';
import { usePayslipDownload } from '@/data/finance/payslipActions';
import { Button } from '@/design-system/Button/Button';
import { Card } from '@/design-system/Card/Card';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  /** Whose payslip it is. */
  userId: number;
  item: PayslipSummary;
};

/** One month's payslip: opens it, or saves it at once. */
export function PayslipItemCard({ userId, item }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { isBusy, isPending, mutate: download } = usePayslipDownload(userId);
  const month = item.month_year_i18n ?? '';
  return (
    <Card
      interactive
      accessibilityLabel={month}
      onPress={() => navigation.navigate('PayslipDetailsScreen', { userId, payslipID: item.id })}
    >
      <View style={styles.row}>
        <Typography variant="titleSmall" style={layoutSharedStyles.flex}>
          {month}
        </Typography>
        <Button
          variant="tertiary"
          iconLeading={IconEnum.ArrowDownToBracket}
          accessibilityLabel={`${t('download')} ${month}`}
          loading={isPending}
          disabled={isBusy}
          onPress={() => void download(item.id)}
        />
        <Icon icon={IconEnum.ChevronRight} size={4} appearance="tertiary" flipForRTL />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
