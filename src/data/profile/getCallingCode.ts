import { getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js/min';
import type { PhoneCountry } from './useLookup';

/**
 * Returns the calling code of a country such as "SA" as it is in the service's list, with or
 * without plus: "+966" or "966". Undefined for an unknown country.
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
