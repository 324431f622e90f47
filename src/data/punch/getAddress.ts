import type { PunchLocation } from './PunchLocation';

type Addresses = Pick<PunchLocation, 'address_ar' | 'address_en' | 'address_i18n'>;

/** In the language of the app if possible: an address in the other one is better than none. */
export function getAddress(location: Addresses, language: string): string {
  const { address_ar, address_en, address_i18n } = location;
  const [own, other] = language === 'ar' ? [address_ar, address_en] : [address_en, address_ar];
  return own || address_i18n || other || '';
}
