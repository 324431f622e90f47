/*
 * Draws the general, identification and address fields of the personal form. They are all bound to
 * the `control` that the caller passes, so the values stay in its one form and nothing is stored
 * here. Props decide which fields appear and which can be edited. The general fields come without
 * a frame, so that the caller can put the photo in the same section, while the other two groups
 * draw their own `Section`.
 */
import type { Control } from 'react-hook-form';
import { DateViewField } from '@/components/fields/DateView/DateViewField';
import { DropDownModalField } from '@/components/fields/DropDownModal/DropDownModalField';
import { InputField } from '@/components/fields/InputField/InputField';
import { LookupField } from '@/components/fields/LookupField/LookupField';
import { PhoneNumberField } from '@/components/fields/PhoneNumberField/PhoneNumberField';
import { SelectPlaceholder } from '@/components/fields/SelectPlaceholder/SelectPlaceholder';
import { KUWAIT_ADDRESS_FIELDS } from '@/data/profile/kuwaitAddress';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { GENDER_OPTIONS, MARITAL_STATUS, RELIGION_OPTIONS } from '@/utils/personOptions';
import type { PersonalFormLook } from './PersonalFormLook';
import type { PersonalEditFormValues } from './personalForm';

type Props = { control: Control<PersonalEditFormValues> };
type Sectioned = { Section: PersonalFormLook['Section'] };

/**
 * Maps the form's names to label keys. `as const` keeps the labels as literal types, which `t` can
 * check as translation keys.
 */
const NAMES = {
  full_name_en: 'full_name_in_english',
  full_name_ar: 'full_name_in_arabic',
} as const;

/** Read-only for users who may neither save nor request a change of these fields. */
type Lockable = { isLocked: boolean };

type GeneralProps = Props & Lockable & { managesPerson: boolean; names: PersonalFormLook['names'] };

/**
 * There are two degrees of access. Names and gender open only with `managesPerson`, the other
 * fields whenever `isLocked` is false. An employee who may only request changes therefore can't
 * edit the name, but can edit the marital status, date of birth and phone number.
 */
export function GeneralFields({ control, managesPerson, isLocked, names }: GeneralProps) {
  const { t } = useTranslation();
  return (
    <>
      {names.map((name) => (
        <InputField
          key={name}
          control={control}
          name={name}
          label={t(NAMES[name])}
          editable={managesPerson}
        />
      ))}
      <DropDownModalField
        control={control}
        name="gender"
        label={t('gender')}
        placeholder={t('select_gender')}
        items={GENDER_OPTIONS}
        itemValue="id"
        disabled={!managesPerson}
      />
      <DropDownModalField
        control={control}
        name="marital_status"
        label={t('marital_status')}
        placeholder={t('select_marital_status')}
        items={MARITAL_STATUS}
        itemValue="id"
        disabled={isLocked}
      />
      <DateViewField
        control={control}
        name="date_of_birth"
        label={t('birthdate')}
        placeHolder={t('select_birthdate')}
        maximumDate={new Date()}
        disabled={isLocked}
      />
      <PhoneNumberField
        control={control}
        phoneFieldName="telephone"
        countryCodeFieldName="country_phone_code"
        label={t('telephone')}
        isLocked={isLocked}
      />
    </>
  );
}

type IdentificationProps = Props &
  Sectioned & {
    /** Depends on the nationality and can't be chosen. */
    documentType: string | null | undefined;
  };

/**
 * Has no locked state, so it must be drawn only for users who may edit all of it; `PersonalForm`
 * does so for those who manage personal data. The document type isn't a value of the form: it is
 * shown from the prop, and as an empty text when missing.
 */
export function IdentificationFields({ control, Section, documentType }: IdentificationProps) {
  const { t } = useTranslation();
  return (
    <Section title={t('identification')}>
      <LookupField
        control={control}
        name="nationality_id"
        lookup="nationalities"
        itemValue="id"
        itemLabel="name_i18n"
        label={t('nationality')}
        placeholder={t('select_nationality')}
      />
      <DropDownModalField
        control={control}
        name="religion"
        label={t('religion')}
        placeholder={t('select_religion')}
        items={RELIGION_OPTIONS}
        itemValue="id"
      />
      <SelectPlaceholder label={t('id_type')} value={documentType ?? ''} disabled />
      <InputField control={control} name="document_number" label={t('id_number')} />
      <InputField
        control={control}
        name="iqama_expiry_date_ar"
        label={t('id_iqama_expiry_date_hijri')}
      />
    </Section>
  );
}

/**
 * Pairs of a form field and its label, in the order in which they are drawn. The two can differ,
 * as with `saudi_city` and `city`. The type of the first makes the compiler refuse a name that the
 * form doesn't have.
 */
const ADDRESS: readonly (readonly [keyof PersonalEditFormValues, TranslationKey])[] = [
  ['building_number', 'building_number'],
  ['street_name', 'street_name'],
  ['district', 'district'],
  ['saudi_city', 'city'],
  ['saudi_postal_code', 'postal_code'],
];
/**
 * Reduced to the same pairs as `ADDRESS`, so that one loop draws both. Without `as const` each
 * pair would be an array of mixed texts, and its parts would lose their separate types.
 */
const KUWAIT_ADDRESS = KUWAIT_ADDRESS_FIELDS.map(({ key, label }) => [key, label] as const);

type AddressProps = Props & Sectioned & Lockable & { isKuwait: boolean };

/**
 * Locked fields stay visible but can't be edited. The Kuwaiti fields follow the common ones, and
 * only if `isKuwait` is set. The building number alone gets the numeric keyboard and a pattern
 * that matches spaces and points, which a number must not contain.
 */
export function AddressFields({ control, Section, isKuwait, isLocked }: AddressProps) {
  const { t } = useTranslation();
  return (
    <Section title={t('address')}>
      {[...ADDRESS, ...(isKuwait ? KUWAIT_ADDRESS : [])].map(([name, label]) => (
        <InputField
          key={name}
          control={control}
          name={name}
          label={t(label)}
          editable={!isLocked}
          {...(name === 'building_number' && { inputMode: 'numeric', without: /[\s.]/g })}
        />
      ))}
    </Section>
  );
}
