/*
 * Turns one loan into a card: an optional header, then rows for the type, the status, three
 * amounts and two dates, drawn by `DataRowItem`. The amounts are formatted with the currency code
 * that the parent passes in, and `colorsController` picks the colours of the status. With the
 * header shown, the card also links to the list of all loans; that list itself hides it.
 */
import { StyleSheet } from 'react-native';
import type { EmployeeLoan } from '@/data/finance/payQueries';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { drawings } from '@/design-system/images/drawings';
import { images } from '@/design-system/images/images';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { colorsController } from '../widgets/DataRowItem/colorsController';
import { DataRowItem } from '../widgets/DataRowItem/DataRowItem';
import { LegacyCard } from '../widgets/LegacyCard/LegacyCard';
import { CardHeader } from './CardHeader';

type Props = {
  item: EmployeeLoan;
  /**
   * Passed in rather than looked up here, so `LoansScreen` determines it once for all its rows.
   */
  currencyCode: string;
  /** Opens the list of all loans. */
  onNavigate?: () => void;
  /**
   * Leaves out the line with the loan's number as well as the title and the link.
   */
  hideHeader?: boolean;
};

/** A loan with its amount, what is left to repay and its dates. */
export function LoanItem({ item, currencyCode, onNavigate, hideHeader = false }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const { formatAmountWithCurrencyCode: format } = useOrganizationCurrency();
  // The colours depend on the raw `status`, while the row below displays `status_i18n`, whose text
  // is meant for reading.
  const { titleColor, backgroundColor } = colorsController(item.status);
  // Each pair becomes a row, in this order. The translated title doubles as the React key, so the
  // titles within one list must differ. `as const` keeps the pairs as tuples; without it, title
  // and amount would both get the union of the two types.
  const amounts = [
    [t('loan_amount'), item.amount],
    [t('pending_amount'), item.pending_amount],
    [t('monthly_deduction'), item.monthly_deduction],
  ] as const;
  // Unlike the amounts, the dates are passed to the rows unformatted.
  const dates = [
    [t('startDate'), item.first_instalment_date],
    [t('endDate'), item.return_date],
  ] as const;
  return (
    <LegacyCard>
      {!hideHeader && (
        <>
          <CardHeader title={t('loans')} linkText={t('all_loans')} onNavigate={onNavigate} />
          <CustomText
            text={`${t('active_loans')} #${item.id}`}
            style={[TextStyles(theme).textMedium14Gray900, styles.band]}
          />
        </>
      )}
      <DataRowItem
        icon={drawings.type}
        title={t('loan_type')}
        value={item.loan_type?.name}
        valueColor={theme.PRIMARY700}
        valueBackground={theme.PRIMARY50}
      />
      <DataRowItem
        icon={images.statusIcon}
        title={t('status')}
        value={item.status_i18n}
        valueColor={titleColor}
        valueBackground={backgroundColor}
      />
      {amounts.map(([title, amount]) => (
        <DataRowItem
          key={title}
          icon={images.finance_icon}
          title={title}
          value={format(amount, currencyCode)}
        />
      ))}
      {dates.map(([title, date]) => (
        <DataRowItem key={title} icon={drawings.calendar} title={title} value={date} />
      ))}
    </LegacyCard>
  );
}

const styles = StyleSheet.create({
  band: {
    marginBottom: 16,
    paddingHorizontal: 8,
    paddingVertical: 8,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: appColors.GRAY50,
  },
});
