/*
 * Lists loans in a section whose title carries their count, and draws nothing for an empty list.
 * Each Loan shows its type, the pending and full amounts and a status in the first row, and the
 * month in which the instalments end in the second. ActiveLoansView decides on colouring and hands
 * Loan a status type only when it is wanted.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { ActiveLoan } from '@/data/requests/ActiveLoan';
import { globalStyles } from '@/design-system/layout/globalStyles';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestStatusView } from '@/requests/workflow/RequestStatusView';
import { MONTH_YEAR_FORMAT } from '@/utils/dateFormats';
import { DetailsSection } from './DetailsSection';

type Props = {
  active_loans: readonly ActiveLoan[];
  /** Shows a loan's status in the colours of request statuses, if there is one of that name. */
  isStatusColoured?: boolean;
};

/** The loans that the employee has not repaid yet. */
export function ActiveLoansView({ active_loans, isStatusColoured = false }: Props) {
  const { t } = useTranslation();
  // The hook above has to run before this return, so that the order of hooks is the same for an
  // empty list.
  if (active_loans.length === 0) return null;
  // A line is drawn before each loan but the first, so none stands at the end. Loans without an id
  // are keyed by position.
  return (
    <DetailsSection title={`${t('recent_loans')} (${active_loans.length})`}>
      {active_loans.map((loan, index) => (
        <View key={loan.id ?? index} style={styles.loan}>
          {index > 0 ? <View style={globalStyles.borderView} /> : null}
          <Loan loan={loan} statusType={isStatusColoured ? loan.status : undefined} />
        </View>
      ))}
    </DetailsSection>
  );
}

/**
 * statusType is separate from loan.status: when it is undefined, the translated status is still
 * passed on, just without a type to go with it.
 */
type LoanProps = { loan: ActiveLoan; statusType: ActiveLoan['status'] };

function Loan({ loan, statusType }: LoanProps) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  const { loan_type, pending_amount, amount, status_i18n, return_date } = loan;
  // A pending amount of 500 out of 2000 reads '500/2000'. Missing amounts count as 0, and a
  // missing return_date reads '--', since dayjs(undefined) would give the current month.
  return (
    <>
      <View style={styles.row}>
        <View style={styles.start}>
          <CustomText text={loan_type?.name} style={text.textMedium14GRAY700} />
          <View style={styles.amounts}>
            <CustomText text={`${pending_amount ?? 0}/`} style={text.textMedium14GRAY800} />
            <CustomText text={amount ?? 0} style={text.textRegular14Gray400} />
          </View>
        </View>
        <RequestStatusView isSmallStatus statusType={statusType} statusTitleI18n={status_i18n} />
      </View>
      <View style={styles.row}>
        <CustomText text={t('installments_ends')} style={text.textRegular14Gray500} />
        <CustomText
          text={return_date ? dayjs(return_date).format(MONTH_YEAR_FORMAT) : '--'}
          style={text.textMedium14GRAY700}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  loan: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  start: { flexShrink: 1 },
  // An amount and its total are read from left to right in Arabic too.
  amounts: { alignSelf: 'flex-start', flexDirection: 'row', direction: 'ltr' },
});
