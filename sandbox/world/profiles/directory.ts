import { colleaguesOf, type Person } from '../people.ts';
import { notFound } from '../Refusal.ts';
import type { World } from '../World.ts';
import { type Words, words } from '../words.ts';

/** Lists from which forms about people choose. */
export type Entry = { id: number; name: Words };

const list = (...names: [en: string, ar: string][]): Entry[] =>
  names.map(([en, ar], index) => ({ id: index + 1, name: words(en, ar) }));

export const NATIONALITIES = list(
  ['Saudi', 'سعودي'],
  ['Egyptian', 'مصري'],
  ['Indian', 'هندي'],
  ['Pakistani', 'باكستاني'],
  ['Jordanian', 'أردني'],
  ['Filipino', 'فلبيني'],
  ['Yemeni', 'يمني'],
  ['Kuwaiti', 'كويتي'],
  ['Sudanese', 'سوداني'],
  ['British', 'بريطاني'],
);

export const GRADES = list(
  ['Entry', 'مبتدئ'],
  ['Professional', 'مهني'],
  ['Senior', 'أول'],
  ['Leadership', 'قيادي'],
);
export const BUSINESS_UNITS = list(
  ['Head office', 'المكتب الرئيسي'],
  ['Operations', 'العمليات'],
  ['Retail', 'التجزئة'],
);
export const EMPLOYMENT_TYPES = list(
  ['Full time', 'دوام كامل'],
  ['Part time', 'دوام جزئي'],
  ['Remote', 'عن بُعد'],
  ['Trainee', 'متدرب'],
);
export const BANK_COUNTRIES = list(['Saudi Arabia', 'السعودية'], ['Abroad', 'خارج السعودية']);

const BANKS = new Map([
  [
    1,
    list(
      ['Al Waha Bank', 'بنك الواحة'],
      ['Najd National Bank', 'بنك نجد الوطني'],
      ['Coast Bank', 'بنك الساحل'],
    ),
  ],
  [2, list(['Harbour Bank', 'بنك الميناء'], ['Union of Savings', 'اتحاد الادخار'])],
]);
export const banksOf = (countryType: number) => BANKS.get(countryType) ?? notFound();

export const PHONE_COUNTRIES = [
  ['+966', 'Saudi Arabia', 'السعودية'],
  ['+965', 'Kuwait', 'الكويت'],
  ['+971', 'United Arab Emirates', 'الإمارات'],
  ['+973', 'Bahrain', 'البحرين'],
  ['+974', 'Qatar', 'قطر'],
  ['+968', 'Oman', 'عُمان'],
  ['+962', 'Jordan', 'الأردن'],
  ['+20', 'Egypt', 'مصر'],
  ['+91', 'India', 'الهند'],
  ['+92', 'Pakistan', 'باكستان'],
  ['+63', 'Philippines', 'الفلبين'],
  ['+44', 'United Kingdom', 'المملكة المتحدة'],
].map(([phone_code, name_en, name_ar]) => ({ phone_code, name_en, name_ar }));

export function departmentsOf(world: World, person: Person): Entry[] {
  const names = new Map(
    colleaguesOf(world, person).map(({ department }) => [department.en, department]),
  );
  return [...names.values()].map((name, index) => ({ id: index + 1, name }));
}

export function jobTitlesOf(world: World, person: Person): Entry[] {
  const titles = new Map(
    colleaguesOf(world, person).map(({ jobTitle }) => [jobTitle.id, jobTitle]),
  );
  return [...titles.values()];
}

export const find = (entries: readonly Entry[], id: unknown): Entry =>
  entries.find((entry) => entry.id === Number(id)) ?? notFound();
