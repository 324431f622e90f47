/*
 * Renders the inputs of the personal form in three groups: general data, identification and
 * address. The groups hold no values themselves: each input is tied by its name to the
 * react-hook-form control from the caller, so all groups need the control of the same form for
 * their values to end up together. What is locked or added depends on props, which the caller has
 * to derive from the person being edited.
 */
import type { Control } from 'react-hook-form';
import { DateViewField } from '@/components/fields/DateView/DateViewField';
import { InputField } from '@/components/fields/InputField/InputField';
import { LookupField } from '@/components/fields/LookupField/LookupField';
import { PhoneNumberField } from '@/components/fields/PhoneNumberField/PhoneNumberField';
import { SelectPlaceholder } from '@/components/fields/SelectPlaceholder/SelectPlaceholder';
import { KUWAIT_ADDRESS_FIELDS } from '@/data/profile/kuwaitAddress';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '@/requests/form/FormSection';
import { ChoiceField } from './ChoiceField';
import type { PersonalEditFormValues } from './personalForm';

type Props = { control: Control<PersonalEditFormValues> };

const GENDERS = [
  ['Male', 'male'],
  ['Female', 'female'],
] as const;
const MARITAL_STATES = [
  ['Single', 'never_married'],
  ['Married', 'married'],
  ['Divorced', 'divorced'],
] as const;
const RELIGIONS = [
  ['Muslim', 'muslim'],
  ['Non-Muslim', 'non_muslim'],
] as const;

/**
 * Without managesPerson, both names and the gender are locked, while marital status, birthdate and
 * telephone stay editable. The inputs come in a bare fragment, unlike the other two groups, so the
 * caller decides what surrounds them.
 */
export function GeneralFields({ control, managesPerson }: Props & { managesPerson: boolean }) {
  const { t } = useTranslation();
  // The upper limit of the birthdate is the moment of this render.
  return (
    <>
      <InputField
        control={control}
        name="full_name_en"
        label={t('full_name_in_english')}
        editable={managesPerson}
      />
      <InputField
        control={control}
        name="full_name_ar"
        label={t('full_name_in_arabic')}
        editable={managesPerson}
      />
      <ChoiceField
        control={control}
        name="gender"
        label="gender"
        placeholder="select_gender"
        choices={GENDERS}
        disabled={!managesPerson}
      />
      <ChoiceField
        control={control}
        name="marital_status"
        label="marital_status"
        placeholder="select_marital_status"
        choices={MARITAL_STATES}
      />
      <DateViewField
        control={control}
        name="date_of_birth"
        label={t('birthdate')}
        placeHolder={t('select_birthdate')}
        maximumDate={new Date()}
      />
      <PhoneNumberField
        control={control}
        phoneFieldName="telephone"
        countryCodeFieldName="country_phone_code"
        label={t('telephone')}
      />
    </>
  );
}

type IdentificationProps = Props & {
  /** Follows from the nationality, so nobody picks it. */
  documentType: string | null | undefined;
};

/**
 * The document type is shown in a disabled placeholder that isn't tied to the control, so this
 * group never writes it to the form. A null or undefined type is passed on as an empty text.
 */
export function IdentificationFields({ control, documentType }: IdentificationProps) {
  const { t } = useTranslation();
  return (
    <FormSection title={t('identification')}>
      <LookupField
        control={control}
        name="nationality_id"
        lookup="nationalities"
        itemValue="id"
        itemLabel="name_i18n"
        label={t('nationality')}
        placeholder={t('select_nationality')}
      />
      <ChoiceField
        control={control}
        name="religion"
        label="religion"
        placeholder="select_religion"
        choices={RELIGIONS}
      />
      <SelectPlaceholder label={t('id_type')} value={documentType ?? ''} disabled />
      <InputField
        control={control}
        name="document_number"
        label={t('id_number')}
        inputMode="numeric"
      />
      <InputField
        control={control}
        name="iqama_expiry_date_ar"
        label={t('id_iqama_expiry_date_hijri')}
        isHijriDate
      />
    </FormSection>
  );
}

/**
 * Pairs of form field and label key, in the order in which they are shown. The two differ in the
 * last rows: saudi_city is labelled with "city" and saudi_postal_code with "postal_code".
 */
const ADDRESS: readonly (readonly [keyof PersonalEditFormValues, TranslationKey])[] = [
  ['building_number', 'building_number'],
  ['street_name', 'street_name'],
  ['district', 'district'],
  ['saudi_city', 'city'],
  ['saudi_postal_code', 'postal_code'],
];
/**
 * Brought into the same shape as ADDRESS so that one map can render both lists. Without "as
 * const", each pair would be typed as an array of mixed keys, and neither the name nor the label
 * would fit its prop.
 */
const KUWAIT_ADDRESS = KUWAIT_ADDRESS_FIELDS.map(({ key, label }) => [key, label] as const);

/**
 * For Kuwait, the extra fields follow the five common ones and don't replace them. The field name
 * is also the React key, so a field must not occur in both lists.
 */
export function AddressFields({ control, isKuwait }: Props & { isKuwait: boolean }) {
  const { t } = useTranslation();
  return (
    <FormSection title={t('address')}>
      {[...ADDRESS, ...(isKuwait ? KUWAIT_ADDRESS : [])].map(([name, label]) => (
        <InputField
          key={name}
          control={control}
          name={name}
          label={t(label)}
          inputMode={name === 'building_number' ? 'numeric' : undefined}
        />
      ))}
    </FormSection>
  );
}
