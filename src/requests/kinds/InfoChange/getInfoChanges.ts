import {
  getKuwaitAddressFieldsInChangeset,
  KUWAIT_ADDRESS_FIELDS,
} from '@/data/profile/kuwaitAddress';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { TranslationKey } from '@/i18n/i18n';
import { isEmptied } from './isEmptied';

type Values = Record<string, unknown>;

/** What a change of information has in addition to the fields of every request. */
export type InfoChangeFacts = {
  changeset: Values | null;
  /** The values before. */
  old_changeset: Values | null;
  /** The address of the photo that is asked for. */
  avatar: string | null;
  metadata: { info_change_request_type?: string | null } | null;
};

export type InfoChange = {
  key: string;
  labelKey: TranslationKey;
  /** Empty when the profile has no value. */
  from: string;
  to: string;
  isPhoto?: boolean;
};

/** In the order in which they are shown; some names stand for a field of two kinds of change. */
const FIELDS: readonly (readonly [key: string, labelKey: TranslationKey])[] = [
  ['name', 'label.name'],
  ['name_ar', 'name_ar'],
  ['gender', 'gender'],
  ['id_number', 'label.document_number'],
  ['relationship', 'label.relationship'],
  ['degree', 'label.degree'],
  ['major', 'label.major'],
  ['location', 'label.location'],
  ['study_length', 'label.duration_of_study'],
  ['institute_name', 'label.institute_name'],
  ['graduation_date', 'label.graduation_date'],
  ['home_address1', 'label.address'],
  ['home_city', 'label.city'],
  ['home_country', 'label.country'],
  ['nationality_i18n', 'label.nationality'],
  ['religion', 'label.religion'],
  ['address', 'label.address'],
  ['telephone', 'label.telephone'],
  ['country_phone_code', 'country_code'],
  ['date_of_birth', 'label.date_of_birth'],
  ['marital_status', 'label.marital_status'],
  ['nationality_name_i18n', 'label.nationality'],
  ['medical_insurance_expiry_date', 'label.medical_expiration_gregorian'],
  ['medical_insurance_number', 'label.insurance_number'],
  ['passport_expiry_date', 'label.passport_expiry_date_gregorian'],
  ['passport_number', 'label.passport_number'],
  ['building_number', 'label.building_number'],
  ['street_name', 'label.street_name'],
  ['district', 'label.district'],
  ['saudi_city', 'label.city'],
  ['saudi_postal_code', 'postal_code'],
  ...KUWAIT_ADDRESS_FIELDS.map(({ key, label }) => [key, label] as const),
  ['bank_name', 'bank_name'],
  ['iban', 'iban'],
  ['account_number', 'salary_card_number'],
  ['personal_email', 'label.personal_email'],
];

const toText = (value: unknown): string => (value ? String(value) : '');

type Details = Omit<RequestDetails, keyof InfoChangeFacts> & Partial<InfoChangeFacts>;

function getPhotoChange({ avatar, old_changeset, employee }: Details): InfoChange[] {
  const hasOld = !old_changeset || 'avatar' in old_changeset;
  const from = toText(old_changeset ? old_changeset.avatar : employee?.avatar_thumb);
  // An empty address asks to take the photo away.
  const isAsked = typeof avatar === 'string' && avatar !== from;
  return isAsked && hasOld
    ? [{ key: 'avatar', labelKey: 'avatar', from, to: avatar, isPhoto: true }]
    : [];
}

/** Includes values that the request would delete: the approver must see them as well. */
export function getInfoChanges(details: Details): InfoChange[] {
  const { changeset, old_changeset } = details;
  const listedAnyway = new Set<string>(
    getKuwaitAddressFieldsInChangeset(changeset).map(({ key }) => key),
  );
  const changes = FIELDS.map(([key, labelKey]) => ({
    key,
    labelKey,
    from: toText(old_changeset?.[key]),
    to: toText(changeset?.[key]),
  }));
  return [
    ...getPhotoChange(details),
    ...changes.filter(({ key, to }) => to || listedAnyway.has(key) || isEmptied(details, key)),
  ];
}
