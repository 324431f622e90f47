/*
 * The formatting functions run here against the real query client and the module-level map of
 * known currencies; only `fetch` and the clock are replaced. Nothing clears that map between
 * tests, so currencies stored by one test are still known in the next.
 */
import { expect, test, vi } from 'vitest';
import { queryClient } from '@/core/query/queryClient';
import {
  formatAmountWithCurrencyCode,
  formatAmountWithCurrencySymbol,
  getCurrencyFromCache,
} from './currencies';
import {
  getOrganizationCurrencyTypeQueryOptions,
  loadOrganizationCurrencyData,
} from './currencyQueries';

const LIST = [
  { code: 'SAR', symbol_i18n: 'ر.س', decimal_places: 2 },
  { code: 'kwd', symbol_i18n: '', decimal_places: 3 },
  { code: 'JPY', decimal_places: 0 },
];

test('the currencies loaded at the start are still known an hour later, and which one is the company’s', async () => {
  vi.useFakeTimers();
  // One response serves both requests, because each fetcher reads only its own part of `data`.
  vi.stubGlobal('fetch', async () =>
    Response.json({
      data: {
        currencies: [{ code: 'OMR', symbol_i18n: 'ر.ع', decimal_places: 3 }],
        organization: { currency_type: 'OMR' },
      },
    }),
  );
  await loadOrganizationCurrencyData();
  // No component observes the queries, so a `gcTime` shorter than this hour would drop their data
  // here.
  vi.advanceTimersByTime(3_600_000);
  vi.useRealTimers();
  expect(formatAmountWithCurrencySymbol(5, 'OMR')).toBe('5.000 ر.ع');
  const { queryKey } = getOrganizationCurrencyTypeQueryOptions();
  expect(queryClient.getQueryData(queryKey)).toEqual({ currency_type: 'OMR' });
});

// An empty code yields no symbol and the two decimals of SAR. Text such as '1500' is expected back
// without added decimals.
test.each([
  [5000, 'KWD', '5,000.000 kwd'],
  [1234.5, 'jpy', '1,235 JPY'],
  [0, 'SAR', '0.00 ر.س'],
  [10, 'XXX', '10.00 XXX'],
  [10, '', '10.00'],
  [null, 'SAR', '--'],
  ['1500', 'SAR', '1500 ر.س'],
])('%s in %s is formatted as "%s"', (value, code, text) => {
  expect(formatAmountWithCurrencySymbol(value, code, LIST)).toBe(text);
});

test('once a list was passed, its currencies stay known', () => {
  // Looking up SAR stores the whole list, so KWD is found below without passing it.
  getCurrencyFromCache('SAR', LIST);
  expect(formatAmountWithCurrencyCode(1, 'KWD')).toBe('1.000 KWD');
});
