import { getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js/min';

/** "+966" of "SA"; nothing for a country that is none. */
export const getCallingCode = (country = ''): string | undefined =>
  isSupportedCountry(country) ? `+${getCountryCallingCode(country)}` : undefined;
