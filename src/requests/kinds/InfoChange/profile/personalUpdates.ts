/*
 * Compares the form's values with the start values of the same profile and sorts the differing
 * fields by the user's rights. Both sides are texts made by `getStartValues`, so a number in the
 * profile doesn't count as a change. A changed field goes into a direct write or into the request,
 * never into both, and is dropped when the user has neither right. A part without changes stays
 * undefined, which tells the saving code to skip it.
 */
import { type EmployeeProfile, isPaidToIban } from '@/data/profile/EmployeeProfile';
import type {
  BankDetailChange,
  EmployeeProfileUpdate,
  InfoChangeRequestPayload,
} from '@/data/profile/profileEdits';
import { getStartValues, type PersonalEditFormValues } from './personalForm';

/** The rights of the signed-in user in this profile. */
export type EditRights = {
  canManagePersonal: boolean;
  canManageBank: boolean;
  canRequestChange: boolean;
};

export type PersonalUpdates = {
  /** Saved directly. */
  edit?: EmployeeProfileUpdate;
  bank?: BankDetailChange;
  /** Filed as a request, which changes the profile once it is approved. */
  request?: InfoChangeRequestPayload;
};

type Field = keyof PersonalEditFormValues;

/**
 * `REQUESTED` leaves these out, so they are sent by a direct edit and not by a request.
 */
const IDENTITY: readonly Field[] = [
  'nationality_id',
  'religion',
  'document_number',
  'iqama_expiry_date_ar',
];
const ADDRESS: readonly Field[] = [
  'building_number',
  'street_name',
  'district',
  'saudi_city',
  'saudi_postal_code',
  'governorate',
  'area',
  'block',
  'paci_number',
];
const PERSON: readonly Field[] = [
  'full_name_en',
  'full_name_ar',
  'gender',
  'marital_status',
  'date_of_birth',
  'telephone',
  'country_phone_code',
  'avatar',
  'avatar_file_name',
];
/** In a request, the photo isn't part of the `changeset`. */
const PHOTO: readonly Field[] = ['avatar', 'avatar_file_name'];
const REQUESTED = [...PERSON.filter((field) => !PHOTO.includes(field)), ...ADDRESS];

const isEmpty = (record: object) => Object.keys(record).length === 0;

/** Splits the changes into those that the user may save directly and those that need a request. */
export function getPersonalUpdates(
  values: PersonalEditFormValues,
  profile: EmployeeProfile,
  { canManagePersonal, canManageBank, canRequestChange }: EditRights,
): PersonalUpdates {
  const start = getStartValues(profile);
  // A cleared field counts as a change and is sent as an empty text. If only `district` went from
  // 'A' to 'B', the result for `ADDRESS` is { district: 'B' }.
  const pick = (fields: readonly Field[]) =>
    Object.fromEntries(
      fields
        .filter((field) => values[field] !== start[field])
        .map((field) => [field, values[field]]),
    );

  const updates: PersonalUpdates = {};
  if (canManagePersonal) {
    const own = pick(PERSON);
    const identity = pick(IDENTITY);
    const address_attributes = pick(ADDRESS);
    if (![own, identity, address_attributes].every(isEmpty)) {
      // `address_attributes` is present even when it is empty, while the identity part is left out
      // without changes.
      updates.edit = {
        ...own,
        ...(!isEmpty(identity) && { identification_info_attributes: identity }),
        address_attributes,
      };
    }
  }

  const { payment_details: payment } = profile;
  const bank: BankDetailChange = {};
  if (payment?.payment_type === 'Bank') {
    // The start value is always empty, so picking the present bank again counts as a change too.
    if (values.bank_id) bank.bank_id = values.bank_id;
    if (values.account !== start.account) {
      // The same test chose the start value of `account`, so the number returns to the field it
      // came from.
      bank[isPaidToIban(payment) ? 'iban' : 'account_number'] = values.account;
    }
  }
  if (canManageBank && !isEmpty(bank)) updates.bank = bank;

  if (canRequestChange) {
    const photo = canManagePersonal ? {} : pick(PHOTO);
    // Spreading `false` adds nothing. With the right to the personal data but not to the bank, a
    // new IBAN gives { iban } here, while a new name is in `edit`.
    const changeset = {
      ...(!canManagePersonal && pick(REQUESTED)),
      ...(!canManageBank && bank),
    };
    // A new photo alone is enough for a request, whose `changeset` is then empty.
    if (!isEmpty(photo) || !isEmpty(changeset)) updates.request = { ...photo, changeset };
  }
  return updates;
}
