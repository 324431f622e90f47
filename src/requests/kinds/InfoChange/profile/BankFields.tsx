import { type Control, useController, useWatch } from 'react-hook-form';
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { InputField } from '@/components/fields/InputField/InputField';
import { LookupField } from '@/components/fields/LookupField/LookupField';
import { useLookupOptions } from '@/components/fields/LookupField/useLookupOptions';
import { isPaidToIban, type PaymentDetails } from '@/data/profile/EmployeeProfile';
import { useTranslation } from '@/i18n/useTranslation';
import type { PersonalEditFormValues } from './personalForm';

type Props = { control: Control<PersonalEditFormValues>; payment: PaymentDetails };

/** The bank account to which the salary is paid. */
export function BankFields({ control, payment }: Props) {
  const { t } = useTranslation();
  const location = useWatch({ control, name: 'bank_location' });
  const banks = useLookupOptions('banks', { country_type: location || 1 });
  const { field } = useController({ control, name: 'bank_id' });
  const isIban = isPaidToIban(payment);
  // The profile has only the name of the present bank, and a bank in another country may have the
  // same.
  const isPresent = (name: string) =>
    name === payment.bank_name_i18n && location === String(payment.bank_country_type?.id ?? '');
  const bank = banks.items?.find(({ id, name_i18n }) =>
    field.value ? String(id) === field.value : isPresent(name_i18n),
  );
  return (
    <>
      <LookupField
        control={control}
        name="bank_location"
        lookup="bank_country_types"
        itemValue="id"
        itemLabel="name_i18n"
        label={t('bank_location')}
        placeholder={t('select_Bank_location')}
        disabled={isIban}
        // Clears the bank, which the list for another country doesn't show, but which would still
        // be sent.
        onChange={({ id }) => {
          if (String(id) !== location) field.onChange('');
        }}
      />
      <DropDownModal
        {...banks}
        ref={field.ref}
        itemValue="id"
        itemLabel="name_i18n"
        label={t('bank_name')}
        placeholder={t('select_Bank_name')}
        value={bank}
        onChange={({ id, name_i18n }) => field.onChange(isPresent(name_i18n) ? '' : String(id))}
      />
      <InputField
        control={control}
        name="account"
        label={t(isIban ? 'iban' : 'salary_card_number')}
        autoCapitalize="characters"
        removeSpaces
      />
    </>
  );
}
