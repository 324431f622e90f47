import type { EmployeeAddress, IdentificationInfo } from '@/data/profile/EmployeeProfile';
import { KUWAIT_ADDRESS_FIELDS } from '@/data/profile/kuwaitAddress';
import type { TranslationKey } from '@/i18n/i18n';

/** Named as the service names them. */
const NAMES = [
  'document_number',
  'iqama_issue_place',
  'iqama_issue_date',
  'iqama_issue_date_hijri',
  'iqama_expiry_date',
  'iqama_expiry_date_ar',
  'passport_number',
  'passport_issue_place',
  'passport_issue_date',
  'passport_expiry_date',
  'building_number',
  'street_name',
  'district',
  'saudi_city',
  'saudi_postal_code',
  'national_short_address',
  'governorate',
  'area',
  'block',
  'paci_number',
  'expiry_date',
] as const;

export type FieldName = (typeof NAMES)[number];
export type FieldValues = Record<FieldName, string>;
type Stored = IdentificationInfo & EmployeeAddress;

const HIJRI_DATES: readonly FieldName[] = ['iqama_issue_date_hijri', 'iqama_expiry_date_ar'];

/**
 * Day and month of a Hijri date get two digits: the mask of its field would turn "5/6/1449" into
 * "56-14-49" as soon as something is typed.
 */
export const toFieldValues = (read: (name: FieldName) => unknown): FieldValues =>
  Object.fromEntries(
    NAMES.map((name) => {
      const text = String(read(name) ?? '');
      return [name, HIJRI_DATES.includes(name) ? text.replace(/\b\d\b/g, '0$&') : text];
    }),
  ) as FieldValues;

export type DocumentField = {
  name: FieldName;
  label: TranslationKey;
  /**
   * `date` is Gregorian, `number` has only digits, `code` digits and letters; without a kind, any
   * text.
   */
  kind?: 'date' | 'hijri' | 'number' | 'code';
  /** The field starts empty; the value in the profile is only its placeholder. */
  isOnlyHint?: boolean;
  /** The field starts empty, since a new document never has the same value as the old one. */
  isAlwaysNew?: boolean;
  placeholder?: TranslationKey;
};

const ID_OR_IQAMA: readonly DocumentField[] = [
  { name: 'document_number', label: 'number', kind: 'number', isOnlyHint: true },
  { name: 'iqama_issue_place', label: 'issuePlace', isOnlyHint: true },
  { name: 'iqama_issue_date', label: 'issueDate', kind: 'date' },
  { name: 'iqama_issue_date_hijri', label: 'id_iqama_issue_date_hijri', kind: 'hijri' },
  { name: 'iqama_expiry_date', label: 'expiryDate', kind: 'date', isAlwaysNew: true },
  { name: 'iqama_expiry_date_ar', label: 'id_iqama_expiry_date_hijri', kind: 'hijri' },
];

const PASSPORT: readonly DocumentField[] = [
  { name: 'passport_number', label: 'number', kind: 'code', isOnlyHint: true },
  { name: 'passport_issue_place', label: 'issuePlace', isOnlyHint: true },
  { name: 'passport_issue_date', label: 'issueDate', kind: 'date' },
  { name: 'passport_expiry_date', label: 'expiryDate', kind: 'date', isAlwaysNew: true },
];

const ADDRESS: readonly DocumentField[] = [
  {
    name: 'building_number',
    label: 'building_number',
    kind: 'code',
    placeholder: 'building_number',
  },
  { name: 'street_name', label: 'street_name' },
  { name: 'district', label: 'district' },
  { name: 'saudi_city', label: 'city' },
  { name: 'saudi_postal_code', label: 'label.postal_code', kind: 'number' },
  { name: 'national_short_address', label: 'label.short_address', kind: 'code' },
];

const KUWAIT_ADDRESS: readonly DocumentField[] = [
  ...ADDRESS,
  ...KUWAIT_ADDRESS_FIELDS.map(
    ({ key, label }): DocumentField => ({
      name: key,
      label,
      kind: key === 'paci_number' ? 'code' : undefined,
    }),
  ),
];

const EXPIRING: readonly DocumentField[] = [
  { name: 'expiry_date', label: 'expiryDate', kind: 'date' },
];

export const ADDRESS_PROOF = 'address_proof';

export type DocumentChoice = {
  /** "id_iqama", "passport", `ADDRESS_PROOF` or one of the company's own types. */
  type: string;
  isIdentity: boolean;
  isKuwait: boolean;
  hasExpiryDate: boolean;
};

const getIdentityFields = (type: string) => (type === 'id_iqama' ? ID_OR_IQAMA : PASSPORT);

/** The fields of a new document. */
export function getDocumentFields(choice: DocumentChoice): readonly DocumentField[] {
  if (!choice.type) return [];
  if (choice.isIdentity) return getIdentityFields(choice.type);
  if (choice.type === ADDRESS_PROOF) return choice.isKuwait ? KUWAIT_ADDRESS : ADDRESS;
  return choice.hasExpiryDate ? EXPIRING : [];
}

/**
 * The fields of a filed request that can be corrected. They follow from its values, so the form
 * needn't wait for the company's types. A proof of address has none: the request doesn't contain
 * the address.
 */
export function getCorrectedFields(
  { type, isIdentity }: Pick<DocumentChoice, 'type' | 'isIdentity'>,
  held: FieldValues,
): readonly DocumentField[] {
  if (type === ADDRESS_PROOF) return [];
  if (isIdentity) return getIdentityFields(type);
  return held.expiry_date ? EXPIRING : [];
}

const EMPTY_AT_START = new Set(
  [...ID_OR_IQAMA, ...PASSPORT].flatMap(({ name, isOnlyHint, isAlwaysNew }) =>
    isOnlyHint || isAlwaysNew ? name : [],
  ),
);

export const getStartValues = (stored: Stored): FieldValues =>
  toFieldValues((name) =>
    EMPTY_AT_START.has(name) ? '' : (stored as Record<string, unknown>)[name],
  );
