import { getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js/min';
import type { PhoneCountry } from './useLookup';

/**
 * The calling code of a country such as "SA", written as in the service's list, which may leave out the
 * plus: "+966" or "966". Nothing for a country that is none.
 */
export function getCallingCode(
  country = '',
  listed: readonly PhoneCountry[] = [],
): string | undefined {
  if (!isSupportedCountry(country)) return undefined;
  const digits = getCountryCallingCode(country);
  const entry = listed.find(({ phone_code }) => String(phone_code).replace('+', '') === digits);
  return String(entry?.phone_code ?? `+${digits}`);
}
