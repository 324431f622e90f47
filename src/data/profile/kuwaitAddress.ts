/*
 * Keeps one list of the address fields that exist only in Kuwait and derives the other helpers
 * from it: the check of a field name, the search in a changeset and the comparison of two
 * addresses. The order of the list is also the order of their results.
 */
import type { TranslationKey } from '@/i18n/i18n';
import type { EmployeeAddress } from './EmployeeProfile';

type KuwaitField = 'governorate' | 'area' | 'block' | 'paci_number';

/** Address fields that exist only in Kuwait. */
export const KUWAIT_ADDRESS_FIELDS: readonly { key: KuwaitField; label: TranslationKey }[] = [
  { key: 'governorate', label: 'employee.address.governorate' },
  { key: 'area', label: 'employee.address.area' },
  { key: 'block', label: 'employee.address.block' },
  { key: 'paci_number', label: 'employee.address.paci_number' },
];

export const isKuwaitAddressField = (name: string): boolean =>
  KUWAIT_ADDRESS_FIELDS.some(({ key }) => key === name);

export const isKuwaitEntity = (countryCode: string | null | undefined) => countryCode === 'KW';

/** The address fields that a change request contains, including those that it empties. */
export const getKuwaitAddressFieldsInChangeset = (changeset: object | null | undefined) =>
  KUWAIT_ADDRESS_FIELDS.filter(({ key }) => changeset && Object.hasOwn(changeset, key));

/**
 * Returns the new values of the fields that differ. Null, undefined and '' count as equal, so an
 * area that goes from null to '' is no change, while a governorate that goes from "Hawalli" to
 * null is returned as ''.
 */
export function getChangedKuwaitAddressFields(
  next: EmployeeAddress | null | undefined,
  old: EmployeeAddress | null | undefined,
): Partial<Record<KuwaitField, string>> {
  const changed = KUWAIT_ADDRESS_FIELDS.filter(
    ({ key }) => (next?.[key] ?? '') !== (old?.[key] ?? ''),
  );
  return Object.fromEntries(changed.map(({ key }) => [key, next?.[key] ?? '']));
}
