import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { afterEach, expect, test } from 'vitest';
import { getAppLocale, i18n, initI18n, type TranslationOptions, t, tText } from './i18n';

afterEach(() => initI18n('en'));

// Must be the first test: it needs a client that starts in Arabic and has never been in English.
test('an invalid date is shown as dashes, also when it is formatted in English', async () => {
  await initI18n('ar');
  const date = dayjs('none');
  expect([date.format('D MMM'), date.locale('en').format('D MMM')]).toEqual(['--', '--']);
});

test.each<[string, TranslationOptions, english: string, arabic: string]>([
  ['label.count_of_days', { count: 1 }, '1 day', '1 يوم'],
  ['label.count_of_days', { count: 0 }, '0 days', '0 أيام'],
  ['label.count_of_days', { count: 11 }, '11 days', '11 يوم'],
  // Only a number selects a plural form.
  ['label.count_of_days', { count: '3' }, 'label.count_of_days', 'label.count_of_days'],
  ['spend.label.expenses_expense_count', { count: '3' }, '3 expenses', '3 مصروفات'],
  // One language has plural forms, the other a single text.
  [
    'label.other_allowed_locations_count',
    { count: 1 },
    '+1 other allowed location',
    '+1 موقع مسموح به آخر',
  ],
  ['label.age_in_years', { count: 35 }, '35 Years', '35 سنة'],
  ['label.age_in_years', { count: 7 }, '7 Years', '7 سنوات'],
  // One text for every number, also in Arabic.
  ['be.employee.working_experience_period.years.few', { count: 35 }, '35 Years', '35 سنوات'],
  // An empty translation isn't replaced by the English one.
  ['months_count', { count: 0 }, '0 Months,', ''],
  ['the', {}, 'The', ''],
  ['ordinalSuffix', { count: 22, isOrdinal: true }, 'nd', ''],
  // A text without an Arabic translation is shown in English, an unknown one unchanged.
  ['flight_ticket', {}, 'Flight ticket', 'Flight ticket'],
  // No screen names this key, but the service may send it as a text.
  ['label.enable_biometric', {}, 'Enable biometrics', 'تفعيل الدخول بالبصمة'],
  ['constructor', {}, 'constructor', 'constructor'],
  ['Sent by {{name}}', { name: null }, 'Sent by ', 'Sent by '],
  ['none', { defaultText: 'Up to {{max}}', max: 2 }, 'Up to 2', 'Up to 2'],
  ['label.hi_ulvora', { employee_name: '$& {{count}}' }, 'Hi, $& {{count}}', 'مرحباً، $& {{count}}'],
])('%s with %j', (text, options, english, arabic) => {
  expect(tText(text, options)).toBe(english);
  expect(tText(text, { ...options, language: 'ar' })).toBe(arabic);
});

test('dates are already in the new language when listeners are called', async () => {
  const seen: string[] = [];
  const remove = i18n.addListener((code) => seen.push(`${code} ${dayjs.locale()} ${t('yes')}`));
  await initI18n('ar');
  await i18n.changeLanguage('fr');
  expect(getAppLocale()).toBe('en');
  remove();
  expect(seen).toEqual(['ar ar-sa نعم', 'fr en Yes']);
});

test('Arabic dates have their own comma, and the afternoon begins at noon', async () => {
  await initI18n('ar');
  expect(dayjs('2025-03-01T12:05').format('D MMM, YYYY h:mm a')).toBe('1 مارس، 2025 12:05 م');
});

test.each([
  [2, 'hours', 'منذ ساعتين'],
  [5, 'hours', 'منذ 5 ساعات'],
  [12, 'hours', 'منذ 12 ساعة'],
  [2, 'days', 'منذ يومين'],
  [13, 'days', 'منذ 13 يومًا'],
  [1, 'month', 'منذ شهر'],
  [-2, 'months', 'في شهرين'],
] as const)('%i %s ago as Arabic counts them', async (count, unit, age) => {
  dayjs.extend(relativeTime);
  await initI18n('ar');
  const now = dayjs('2025-06-15T12:00');
  expect(now.subtract(count, unit).from(now)).toBe(age);
});

test.each([undefined, null, 'fr', 'EN'])(
  'starts in English when the stored locale is %s',
  async (locale) => {
    await initI18n(locale);
    expect(i18n.language).toBe('en');
  },
);
