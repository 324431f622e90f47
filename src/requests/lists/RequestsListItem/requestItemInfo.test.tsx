/*
 * Checks the texts and the badge of a request row against the words that a user reads. The helper
 * `tell` renders the first text to markup, reduces it to plain text and appends the second one, so
 * one expected string covers both functions. The tables of cases cover ranges across a new year,
 * missing fields and fallbacks; a separate test covers the company's currency, and a loop covers
 * the known request types.
 */
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import { queryClient } from '@/core/query/queryClient';
import { getOrganizationCurrencyTypeQueryOptions } from '@/data/finance/currencyQueries';
import { REQUEST_TYPES } from '@/data/requests/REQUEST_TYPES';
import type { ListedRequest } from '@/data/requests/RequestApprovalItem';
import { TokenProvider } from '@/design-system/theme/TokenProvider';
import { getRequestItemAdditionalInfo } from './getRequestItemAdditionalInfo';
import { getRequestItemKeyInfo } from './getRequestItemKeyInfo';
import { getRequestItemBadgeAppearance } from './requestItemBadges';

const CURRENCIES = [{ code: 'SAR', symbol_i18n: 'SAR', decimal_places: 2 }];

/**
 * The first text may be an element that needs the theme, so it is rendered inside a
 * `TokenProvider` even when it is a plain string.
 */
const tell = (request_type: string, request: ListedRequest, row = {}) => {
  // The time is the last fallback, so "at nine" in an expected text means that neither the kind
  // nor the reason gave anything.
  const item = { request_type, request, time: 'at nine', ...row };
  const keyInfo = renderToStaticMarkup(
    <TokenProvider company="kelvo" mode="light" locale="en">
      {getRequestItemKeyInfo(item, CURRENCIES)}
    </TokenProvider>,
  );
  // Tags are removed first, then each character of Unicode's private use area, where icon fonts
  // keep their glyphs, becomes ">". This order matters: a ">" put in earlier could be taken for
  // the end of a tag.
  const text = keyInfo.replace(/<[^>]+>/g, '').replace(/[\ue000-\uf8ff]/g, '>');
  return [text, getRequestItemAdditionalInfo(item, CURRENCIES)].filter(Boolean).join(' | ');
};

test.each<[string, ListedRequest, string]>([
  [
    'Leave',
    { from: '2025-12-30', to: '2026-01-02', applied_days: 4 },
    '30 Dec, 2025 - 2 Jan, 2026 (4 days)',
  ],
  ['Leave', { from: '2026-05-03', to: '2026-05-03', applied_days: 1 }, '3 May, 2026 (1 day)'],
  ['Leave', {}, 'at nine'],
  [
    'Overtime',
    {
      request_days: [{ date: '2025-12-30' }, {}, { date: '2025-12-31' }, { date: '2026-01-02' }],
      duration: 150,
    },
    '30 Dec, 2025, 31 Dec, 2 Jan, 2026 | Overtime: 2 hrs 30 mins',
  ],
  [
    'BusinessTrip',
    { city_name: 'Jeddah', leave_date: '2026-05-03', return_date: '2026-05-05' },
    '>  Jeddah | 3 May - 5 May, 2026 (3 days)',
  ],
  [
    'BusinessTrip',
    { city_name: 'Jeddah', leave_date: '2026-05-03' },
    '>  Jeddah | 3 May, 2026 (1 day)',
  ],
  ['Delegation', { from_date: '2026-05-03T08:00', to_date: '2026-05-03T17:00' }, '3 May, 2026'],
  ['MissingPunch', { out_time: '5:00 PM', reason: 'Forgot' }, 'Punch-out time: 5:00 PM | Forgot'],
  ['FlightTicket', { travel_destinations: { destination: {} }, reason: 'Home' }, 'Home'],
  ['ExpenseClaim', { total: 0 }, 'Expense Claim'],
  ['Hiring', {}, 'at nine'],
  ['ExitReentryVisa', {}, 'at nine'],
  ['', { reason: 'Cards' }, 'Cards'],
])('%s %j reads "%s"', (kind, request, text) => {
  // The cases leave out the ending "Request", so the empty kind stands for the type `Request`
  // itself.
  expect(tell(`${kind}Request`, request)).toBe(text);
});

test("the total of an expense report is in the company's currency", () => {
  const { queryKey } = getOrganizationCurrencyTypeQueryOptions();
  // Fills the cache under the key of the currency query, so the company's currency is known
  // without a request to the service. With three decimal places, 2252.5 has to read "2,252.500".
  queryClient.setQueryData(queryKey, { currency_type: 'KWD' });
  const currencies = [{ code: 'KWD', symbol_i18n: 'KWD', decimal_places: 3 }];
  const item = { request_type: 'ExpenseReportRequest', request: { total: 2252.5 } };
  expect(getRequestItemAdditionalInfo(item, currencies)).toBe('2,252.500 KWD');
  // The client is shared by the whole module, so the currency has to go before other tests run.
  queryClient.clear();
});

test('a request without any fields shows no "undefined", "null" or "NaN", whatever its kind', () => {
  for (const type of Object.keys(REQUEST_TYPES)) {
    // The second argument puts the type into the failure message; without it a failure in this
    // loop wouldn't tell which type caused it.
    expect(tell(type, {}), type).not.toMatch(/undefined|null|NaN|Invalid/);
  }
});

// The first status isn't in the table because of its underscores, so the row's "Pending" gives the
// warning. The second is found and wins over the row. In the third neither is found, which leaves
// the default.
test.each([
  ['pending_for_correction', 'Pending', 'warning'],
  ['cancelled', 'Pending', 'info'],
  ['on_hold', 'Somewhere', 'info'],
])(
  "the request's status %s, in a row with the status %s, gives the badge %s",
  (status, row, appearance) => {
    expect(getRequestItemBadgeAppearance({ status: row, request: { status } })).toBe(appearance);
  },
);
