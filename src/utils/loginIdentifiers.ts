import { t } from '@/i18n/i18n';
import { toWesternDigits, withoutDirectionMarks } from './digits';
import { emailRegex, saudiPhonewithoutCodeRegex } from './validationRegexes';

export type LoginValidationResult = {
  isValid: boolean;
  isEmail: boolean;
  isPhoneNumber: boolean;
  /** The trimmed e-mail address, or the nine digits of the mobile number. */
  formattedLoginId?: string;
  errorMessage?: string;
};

/** The nine digits of a Saudi mobile number, without country code or leading zero. */
export function normalizeSaudiPhone(text: string): string | null {
  const digits = toWesternDigits(text)
    .replace(/\s/g, '')
    .replace(/^(?:\+966|00966|0(?=5))/, '');
  return saudiPhonewithoutCodeRegex.test(digits) ? digits : null;
}

/**
 * The login as the service knows it: the nine digits of a mobile number, or the e-mail address or
 * employee number, which may have been typed with an Arabic keyboard.
 */
export const readLogin = (text: string): string =>
  normalizeSaudiPhone(text) ?? toWesternDigits(text);

export function validateLoginInput(
  text: string | null | undefined,
  isPhoneLoginEnabled: boolean,
): LoginValidationResult {
  const invalid = { isValid: false, isEmail: false, isPhoneNumber: false };
  const loginId = withoutDirectionMarks(text ?? '').trim();
  if (!loginId) {
    const key = isPhoneLoginEnabled ? 'email_or_phone_required' : 'email_is_required';
    return { ...invalid, errorMessage: t(key) };
  }
  if (emailRegex.test(loginId)) {
    return { isValid: true, isEmail: true, isPhoneNumber: false, formattedLoginId: loginId };
  }
  if (!isPhoneLoginEnabled) return { ...invalid, errorMessage: t('invalid_email') };
  const phone = normalizeSaudiPhone(loginId);
  if (phone === null) return { ...invalid, errorMessage: t('invalid_phone') };
  return { isValid: true, isEmail: false, isPhoneNumber: true, formattedLoginId: phone };
}
