/*
 * Renders one contract as a heading with its type, followed by rows for status, period, start and
 * end. The caller can slot content in below the heading, as the contracts screen does with the
 * probation note. The texts come from the contract already translated or formatted, and only the
 * row titles are translated here.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { DetailRowItem } from '@/components/lists/DetailRowItem/DetailRowItem';
import type { EmployeeContract } from '@/data/profile/contractQueries';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getBadgeAppearance } from './getBadgeAppearance';

type Props = {
  contract: EmployeeContract;
  /** Shown between the contract's type and its details. */
  children?: ReactNode;
};

export function ContractItem({ contract, children }: Props) {
  const { t } = useTranslation();
  // The raw status picks the colour, while the translated one is the text, so 'Active' is green in
  // each language. If the raw status is missing, the translated text is looked up instead, and a
  // word that the table lacks gives 'info'. Without a translated text there is no badge.
  const { status, status_i18n } = contract;
  return (
    <View>
      <Typography variant="titleMedium" style={layoutSharedStyles.mb24}>
        {contract.contract_type_i18n}
      </Typography>
      {children}
      <DetailRowItem
        title={t('status')}
        badge={
          status_i18n
            ? { text: status_i18n, appearance: getBadgeAppearance(status ?? status_i18n) }
            : undefined
        }
      />
      <DetailRowItem
        title={t('contract_period')}
        value={contract.contract_period_i18n}
        emptyPlaceholder=""
      />
      <DetailRowItem title={t('startDate')} value={contract.start_date} emptyPlaceholder="" />
      <DetailRowItem title={t('endDate')} value={contract.end_date} emptyPlaceholder="" isLast />
    </View>
  );
}
