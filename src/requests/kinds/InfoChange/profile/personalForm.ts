import { type EmployeeProfile, isPaidToIban } from '@/data/profile/EmployeeProfile';
import { findPhoneFault } from '@/data/profile/findPhoneFault';
import type { TranslationKey } from '@/i18n/i18n';
import { toWesternDigits } from '@/utils/digits';

/** Has the field names of the service; all values are texts, as the fields need them. */
export type PersonalEditFormValues = {
  full_name_en: string;
  full_name_ar: string;
  gender: string;
  marital_status: string;
  date_of_birth: string;
  telephone: string;
  country_phone_code: string;

  nationality_id: string;
  religion: string;
  document_number: string;
  iqama_expiry_date_ar: string;

  building_number: string;
  street_name: string;
  district: string;
  saudi_city: string;
  saudi_postal_code: string;
  governorate: string;
  area: string;
  block: string;
  paci_number: string;

  /** The country type whose banks are offered. */
  bank_location: string;
  /** Empty until another bank is picked: the profile only knows the present one's name. */
  bank_id: string;
  /** The IBAN, or the number of the salary card. */
  account: string;
  /** A new photo as a data address. */
  avatar: string;
  avatar_file_name: string;
};

const text = (value: string | number | null | undefined) => String(value ?? '');

export function getStartValues(profile: EmployeeProfile): PersonalEditFormValues {
  const { identification_info: identity, address, payment_details: payment } = profile;
  return {
    full_name_en: text(profile.full_name_en),
    full_name_ar: text(profile.full_name_ar),
    gender: text(profile.gender),
    marital_status: text(profile.marital_status),
    date_of_birth: text(profile.date_of_birth),
    telephone: text(profile.telephone),
    country_phone_code: text(profile.country_phone_code),
    nationality_id: text(identity?.nationality_id),
    religion: text(identity?.religion),
    document_number: text(identity?.document_number),
    iqama_expiry_date_ar: text(identity?.iqama_expiry_date_ar),
    building_number: text(address?.building_number),
    street_name: text(address?.street_name),
    district: text(address?.district),
    saudi_city: text(address?.saudi_city),
    saudi_postal_code: text(address?.saudi_postal_code),
    governorate: text(address?.governorate),
    area: text(address?.area),
    block: text(address?.block),
    paci_number: text(address?.paci_number),
    bank_location: text(payment?.bank_country_type?.id),
    bank_id: '',
    account: text(isPaidToIban(payment) ? payment?.iban : payment?.account_number),
    avatar: '',
    avatar_file_name: '',
  };
}

const NUMBERS = [
  'telephone',
  'document_number',
  'iqama_expiry_date_ar',
  'building_number',
  'saudi_postal_code',
  'paci_number',
  'account',
] as const;

/** Converts digits to Western ones and removes invisible characters from copied text. */
export const tidyNumbers = (values: PersonalEditFormValues): PersonalEditFormValues => ({
  ...values,
  ...Object.fromEntries(NUMBERS.map((name) => [name, toWesternDigits(values[name])])),
});

type Faults = Partial<Record<keyof PersonalEditFormValues, TranslationKey>>;

/** Day, month and year with the same sign between them; a Hijri month has at most 30 days. */
const HIJRI_DATE = /^(0?[1-9]|[12]\d|30)([-/])(0?[1-9]|1[0-2])\2\d{4}$/;

/** Fields that the user may not edit have no faults, nor does an unchanged phone number. */
export function findFaults(
  values: PersonalEditFormValues,
  start: PersonalEditFormValues,
  managesPerson: boolean,
): Faults {
  const { telephone, country_phone_code, iqama_expiry_date_ar: expiry } = values;
  const faults: Faults = {};
  const isPhoneNew =
    telephone !== start.telephone || country_phone_code !== start.country_phone_code;
  const phoneFault = isPhoneNew && findPhoneFault(telephone, country_phone_code);
  if (phoneFault) faults.telephone = phoneFault;
  if (!managesPerson) return faults;
  if (!values.full_name_en.trim()) faults.full_name_en = 'Full_name_in_english_is_Required';
  if (!values.full_name_ar.trim()) faults.full_name_ar = 'Full_name_in_arabic_is_Required';
  if (!values.document_number.trim()) faults.document_number = 'id_number_is_Required';
  if (!expiry) faults.iqama_expiry_date_ar = 'expiryDateisRequired';
  else if (!HIJRI_DATE.test(expiry)) faults.iqama_expiry_date_ar = 'enterValidHijriDate';
  return faults;
}
