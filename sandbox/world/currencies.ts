/*
 * Lists the currencies that are on offer, with their names and symbols in both languages.
 */
import { words } from './words.ts';

/**
 * `decimal_places` differs between entries, 3 for the dinar and 0 for the yen, so code that
 * formats or rounds amounts must not assume 2.
 */
export const CURRENCIES = [
  {
    code: 'SAR',
    decimal_places: 2,
    symbol_i18n: words('SAR', 'ر.س'),
    name_i18n: words('Saudi riyal', 'ريال سعودي'),
  },
  {
    code: 'AED',
    decimal_places: 2,
    symbol_i18n: words('AED', 'د.إ'),
    name_i18n: words('UAE dirham', 'درهم إماراتي'),
  },
  {
    code: 'KWD',
    decimal_places: 3,
    symbol_i18n: words('KWD', 'د.ك'),
    name_i18n: words('Kuwaiti dinar', 'دينار كويتي'),
  },
  {
    code: 'USD',
    decimal_places: 2,
    symbol_i18n: words('$', '$'),
    name_i18n: words('US dollar', 'دولار أمريكي'),
  },
  {
    code: 'EUR',
    decimal_places: 2,
    symbol_i18n: words('€', '€'),
    name_i18n: words('Euro', 'يورو'),
  },
  {
    code: 'JPY',
    decimal_places: 0,
    symbol_i18n: words('¥', '¥'),
    name_i18n: words('Japanese yen', 'ين ياباني'),
  },
];
