/*
 * Holds the sections and fields that an information change request can have, and picks those that
 * a given request concerns. `getInfoSections` first chooses sections by the type of the request,
 * then keeps the fields that `isAskedFor` accepts, and drops sections left without any. The keys
 * of the fields are looked up in both the changeset and the former values, so they must be the
 * names used there.
 */
import { KUWAIT_ADDRESS_FIELDS } from '@/data/profile/kuwaitAddress';
import type { TranslationKey } from '@/i18n/i18n';
import {
  GENDER_OPTIONS,
  MARITAL_STATUS,
  type PersonOption,
  RELIGION_OPTIONS,
} from '@/utils/personOptions';
import { isEmptied } from './isEmptied';

/** The values that a request asks for, by the names that the service gives them. */
export type Changeset = { [field: string]: string | number | boolean | null | undefined };
/** The values before. */
type Old = Record<string, unknown> | null | undefined;
type InfoChangeType = 'personal_info' | 'emergency_contact' | 'family_detail' | 'qualification';

export type InfoField = {
  key: string;
  label: TranslationKey;
  /** A `code` has digits and possibly letters. */
  type?: 'phone' | 'nationality' | 'date' | 'number' | 'code';
  placeholder?: TranslationKey;
  options?: readonly PersonOption[];
  /** Shown even when both the present and the requested value are empty. */
  isShownEmpty?: boolean;
};

type InfoSection = {
  title: TranslationKey;
  /** Requests of this type have the section; without a type, all do. */
  type?: InfoChangeType;
  fields: readonly InfoField[];
};

/**
 * The calling code is in the changeset as `country_phone_code` and has no field of its own. It
 * belongs to this one, which therefore also appears when only the code changes.
 */
const phone: InfoField = { key: 'telephone', label: 'telephone', type: 'phone' };
const name: InfoField = { key: 'name', label: 'label.name' };
const gender: InfoField = {
  key: 'gender',
  label: 'gender',
  placeholder: 'select_gender',
  options: GENDER_OPTIONS,
};
/**
 * Shared by the sections for the employee and for family members, so a change here affects both.
 */
const person: readonly InfoField[] = [
  gender,
  {
    key: 'date_of_birth',
    label: 'birthdate',
    type: 'date',
    placeholder: 'select_birthdate',
  },
  {
    key: 'nationality_name_i18n',
    label: 'label.nationality',
    type: 'nationality',
    placeholder: 'select_nationality',
  },
  {
    key: 'marital_status',
    label: 'marital_status',
    placeholder: 'select_marital_status',
    options: MARITAL_STATUS,
  },
];

/**
 * The order here is the order of the result. Sections with a type may reuse keys such as `name`
 * and `telephone`, because each type has one section and a request gets just one of them. A key in
 * a section without a type would meet those of every type.
 */
const SECTIONS: readonly InfoSection[] = [
  {
    title: 'basic_information',
    type: 'personal_info',
    fields: [
      phone,
      { key: 'personal_email', label: 'label.personal_email' },
      {
        key: 'religion',
        label: 'religion',
        placeholder: 'select_religion',
        options: RELIGION_OPTIONS,
      },
      ...person,
    ],
  },
  {
    title: 'label.family_members',
    type: 'family_detail',
    fields: [
      name,
      { key: 'name_ar', label: 'name_ar' },
      ...person,
      { key: 'id_number', label: 'label.document_number', type: 'code' },
      { key: 'passport_number', label: 'label.passport_number', type: 'code' },
      { key: 'medical_insurance_number', label: 'label.insurance_number', type: 'code' },
    ],
  },
  {
    title: 'label.emergency_contact',
    type: 'emergency_contact',
    fields: [
      name,
      phone,
      { key: 'address', label: 'label.address' },
      { key: 'relationship', label: 'label.relationship' },
    ],
  },
  {
    title: 'label.education',
    type: 'qualification',
    fields: [
      { key: 'major', label: 'label.major' },
      { key: 'degree', label: 'label.degree' },
      {
        key: 'graduation_date',
        label: 'label.graduation_date',
        type: 'date',
        placeholder: 'placeholder.select_date',
      },
      { key: 'study_length', label: 'label.duration_of_study' },
      { key: 'institute_name', label: 'label.institute_name' },
      { key: 'location', label: 'label.location' },
    ],
  },
  {
    title: 'label.address_in_home_country',
    fields: [
      { key: 'home_address1', label: 'label.address' },
      { key: 'home_city', label: 'label.city' },
      { key: 'home_country', label: 'label.country' },
    ],
  },
  {
    title: 'address',
    fields: [
      { key: 'building_number', label: 'building_number', type: 'number' },
      { key: 'street_name', label: 'street_name' },
      { key: 'district', label: 'district' },
      { key: 'saudi_city', label: 'city' },
      { key: 'saudi_postal_code', label: 'postal_code', type: 'code' },
      ...KUWAIT_ADDRESS_FIELDS.map((field) => ({ ...field, isShownEmpty: true })),
    ],
  },
  // Requests with bank details are mostly returned because the account number is wrong.
  {
    title: 'bank_details',
    fields: [
      { key: 'iban', label: 'iban', type: 'code' },
      { key: 'account_number', label: 'salary_card_number', type: 'code' },
    ],
  },
];

/**
 * Empty values need care, as `!!` also rejects '', 0 and null. `{ telephone: '' }` counts if there
 * was a number before, since this deletes it; without a former number it counts only if a calling
 * code is asked for. Fields with `isShownEmpty` need no more than their key in the changeset,
 * whatever its value.
 */
const isAskedFor = (changes: Changeset, old: Old, { key, type, isShownEmpty }: InfoField) =>
  !!changes[key] ||
  isEmptied({ changeset: changes, old_changeset: old }, key) ||
  (type === 'phone' && !!changes.country_phone_code) ||
  (!!isShownEmpty && Object.hasOwn(changes, key));

/** Sections with the fields that the request changes. An unknown type counts as `personal_info`. */
export function getInfoSections(changes: Changeset, old: Old, type: string | null | undefined) {
  // Null or an unknown text finds no section. Undefined finds the first section without a type,
  // whose `type` is undefined as well, so `??` leads to `personal_info` in each of these cases.
  const known = SECTIONS.find((section) => section.type === type)?.type ?? 'personal_info';
  // For the type `family_detail`, the changes `{ name: 'Sara', iban: 'SA2' }` give the section for
  // family members with `name` alone and the one for bank details with `iban` alone. The sections
  // are copied, because the shared table must keep all its fields for the next request.
  return SECTIONS.filter((section) => !section.type || section.type === known)
    .map((section) => ({
      ...section,
      fields: section.fields.filter((field) => isAskedFor(changes, old, field)),
    }))
    .filter(({ fields }) => fields.length > 0);
}
