/*
 * Lets the user enter a loan and choose how it is paid back: over a number of months or by a fixed
 * monthly amount. Both plans share the single value `instalment`, whose meaning depends on `plan`.
 * The values live in `loanForm`, and `loanPlan` turns them into the text of the field and into the
 * summary below it.
 */
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { useAnswer } from '@/core/store/useAnswer';
import { loanTypesLoad } from '@/data/requests/loan/loanRequestActions';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { toWesternDigits } from '@/utils/digits';
import { AmountField } from '../../form/AmountField';
import { isWrongAmount } from '../../form/amountRules';
import { DayField } from '../../form/DayField';
import { FormSection } from '../../form/FormSection';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { TextField } from '../../form/TextField';
import { useRequestForm } from '../../form/useRequestForm';
import { LoanSummary } from './LoanSummary';
import { loanForm } from './loanForm';
import { showInstalment } from './loanPlan';
import { useLoanCurrency } from './useLoanCurrency';

export default function LoanRequestSubmission({ params }: RequestFormProps) {
  const { t } = useTranslation();
  const form = useRequestForm(loanForm, { params });
  const { set, employeeId } = form;
  const currency = useLoanCurrency(employeeId, form.request);
  const loan = form.values;
  // The text for the field, not the stored value: with three decimal places, a stored
  // '333.3333333333333' is shown as '333.333'.
  const instalment = showInstalment(loan, currency.decimalPlaces);
  const answer = useAnswer(loanTypesLoad, employeeId);
  const types = answer.data?.data?.loan_types ?? [];
  // An id that the loaded list doesn't contain gives null, for which `loanForm.findFault` has a
  // message.
  const type = types.find(({ id }) => id === loan.type?.id) ?? null;
  // For a loan of 1000, 'months' with 3 gives instalments of 333.33, while 'monthly' with 300
  // gives about 3.33 months.
  const plans = [
    { value: 'months' as const, label: t('specifiedNumberOfMonths') },
    { value: 'monthly' as const, label: t('specifiedMonthlyAmount') },
  ];
  // With '333.333' shown for a stored '333.3333333333333', a report of '333.333' changes nothing,
  // but typing '300' stores that text and clears `isStored`.
  const setInstalment = (typed: string) => {
    // On blur, the field reports its text, which must not replace the more exact stored amount.
    if (typed !== instalment) set({ instalment: typed, isStored: false });
  };
  // The instalment is checked as an amount only in the monthly plan, since in the other it is a
  // count of months; a count of 0 is caught by `loanForm.findFault`. Choosing a plan clears the
  // instalment, or else 6 months would turn into 6 a month. Digits typed for the months are
  // converted to Western ones before they are stored.
  return (
    <RequestForm
      form={form}
      needs={[answer]}
      isAwaited={currency.isLoading}
      isSubmitDisabled={
        isWrongAmount(loan.amount, currency) ||
        (loan.plan === 'monthly' && isWrongAmount(instalment, currency))
      }
      onSubmit={() => void form.submit({ type })}
    >
      <FormSection title={t('loanDetails')}>
        <DropDownModal
          label={t('type')}
          placeholder={t('selectLoanType')}
          items={types}
          itemValue="id"
          itemLabel="name_i18n"
          value={type}
          onChange={(chosen) => set({ type: chosen })}
        />
        <AmountField
          icon={IconEnum.MoneyBill}
          value={loan.amount}
          onChange={(amount) => set({ amount })}
          currency={currency}
        />
        <DayField label="date" day={loan.issueDay} onChange={(issueDay) => set({ issueDay })} />
      </FormSection>
      <FormSection title={t('proposedInstallmentCalculation')}>
        <DropDownModal
          label={t('installmentCalculation')}
          placeholder={t('seleteInstallmentCalculation')}
          items={plans}
          value={plans.find(({ value }) => value === loan.plan)}
          onChange={({ value }) => set({ plan: value, instalment: '', isStored: false })}
        />
        {loan.plan === 'monthly' ? (
          <AmountField
            icon={IconEnum.Coins}
            value={instalment}
            onChange={setInstalment}
            currency={currency}
          />
        ) : null}
        {loan.plan === 'months' ? (
          <TextField
            label={t('months')}
            keyboardTypeInput="numeric"
            value={instalment}
            onChangeText={(text) => setInstalment(toWesternDigits(text))}
          />
        ) : null}
        <LoanSummary plan={loan} issueDay={loan.issueDay} currencyCode={currency.code} />
      </FormSection>
    </RequestForm>
  );
}
