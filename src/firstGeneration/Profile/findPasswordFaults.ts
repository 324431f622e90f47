import type { TranslationKey } from '@/i18n/i18n';

export type Passwords = {
  current_password: string;
  password: string;
  password_confirmation: string;
};

/**
 * Checks only that the fields are filled and match: the service decides which passwords are strong
 * enough.
 */
export function findPasswordFaults(values: Passwords) {
  const { current_password, password, password_confirmation } = values;
  const faults: Partial<Record<keyof Passwords, TranslationKey>> = {};
  if (!current_password) faults.current_password = 'current_password_is_required';
  if (!password) faults.password = 'new_password_is_required';
  if (password_confirmation !== password) faults.password_confirmation = 'passwords_must_match';
  else if (!password) faults.password_confirmation = 'password_confirmation_is_required';
  return faults;
}
