import { View } from 'react-native';
import { DetailRowItem } from '@/components/lists/DetailRowItem/DetailRowItem';
import { getBadgeAppearance } from '@/components/lists/DetailRowItem/getBadgeAppearance';
import type { EmployeeContract } from '@/data/profile/contractQueries';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

export function ContractItem({ contract }: { contract: EmployeeContract }) {
  const { t } = useTranslation();
  const { status, status_i18n } = contract;
  return (
    <View>
      <Typography variant="titleMedium" style={layoutSharedStyles.mb24}>
        {contract.contract_type_i18n}
      </Typography>
      <DetailRowItem
        title={t('status')}
        badge={
          status_i18n
            ? { text: status_i18n, appearance: getBadgeAppearance(status ?? status_i18n) }
            : undefined
        }
      />
      <DetailRowItem title={t('contract_period')} value={contract.contract_period_i18n} />
      <DetailRowItem title={t('startDate')} value={contract.start_date} />
      <DetailRowItem title={t('endDate')} value={contract.end_date} isLast />
    </View>
  );
}
