import { isPossiblePhoneNumber } from 'libphonenumber-js/min';
import type { TranslationKey } from '@/i18n/i18n';

/**
 * Returns the error of an entered phone number, if there is one. The allowed length depends on the
 * calling code.
 */
export function findPhoneFault(
  telephone: string | null | undefined,
  callingCode: string | number | null | undefined,
): TranslationKey | undefined {
  if (telephone === null || telephone === undefined) return undefined;
  if (!/^\d+$/.test(telephone)) return 'Must_be_a_number';
  if (!callingCode) return undefined;
  const code = String(callingCode).replace(/^\+?/, '+');
  return isPossiblePhoneNumber(code + telephone) ? undefined : 'invalid_phone';
}
