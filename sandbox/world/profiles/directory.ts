import { colleaguesOf, listPeople, type Person } from '../people.ts';
import { notFound } from '../Refusal.ts';
import { type World, worldState } from '../World.ts';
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
/** Papers that the company keeps of its people. */
export const EMPLOYMENT_FILE_TYPES = [
  { id: 1, name_i18n: words('Highest degree', 'أعلى شهادة'), with_expiry_date: false },
  { id: 2, name_i18n: words('Driving licence', 'رخصة القيادة'), with_expiry_date: true },
  { id: 3, name_i18n: words('Health certificate', 'الشهادة الصحية'), with_expiry_date: true },
];

const question = (
  id: number,
  data_type: string,
  name_en: string,
  name_ar: string,
  options: [en: string, ar: string | null][] = [],
) => ({
  id,
  data_type,
  name_en,
  name_ar,
  custom_field_options: options.map(([en, ar], index) => ({
    id: id * 100 + index,
    name_en: en,
    name_ar: ar,
  })),
});

/** What the company asks beside what every company does. */
export const CUSTOM_FIELDS = [
  question(1, 'SingleSelectList', 'Shirt size', 'مقاس القميص', [
    ['S', null],
    ['M', null],
    ['L', null],
    ['XL', null],
  ]),
  question(2, 'MultiSelectList', 'Languages', 'اللغات', [
    ['Arabic', 'العربية'],
    ['English', 'الإنجليزية'],
    ['Urdu', 'الأردية'],
    ['Hindi', 'الهندية'],
  ]),
  question(3, 'Number', 'Years of experience', 'سنوات الخبرة'),
  question(4, 'Boolean', 'Do you need a parking space?', 'هل تحتاج إلى موقف سيارة؟'),
  question(5, 'MultiLineText', 'Anything we should know', 'ما الذي ينبغي أن نعرفه؟'),
];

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

type StaffLists = { departments: Entry[]; jobTitles: Entry[] };

const staffLists = worldState((): Map<number, StaffLists> => new Map());

/**
 * The company's departments and job titles. They stay, with their ids, when nobody has them any
 * more.
 */
function staffListsOf(world: World, person: Person): StaffLists {
  const all = staffLists(world);
  const lists = all.get(person.companyId) ?? { departments: [], jobTitles: [] };
  all.set(person.companyId, lists);
  const { departments, jobTitles } = lists;
  for (const { department, jobTitle } of colleaguesOf(world, person)) {
    if (!departments.some(({ name }) => name.en === department.en)) {
      departments.push({ id: departments.length + 1, name: department });
    }
    if (!jobTitles.some(({ id }) => id === jobTitle.id)) jobTitles.push(jobTitle);
  }
  return lists;
}

export const departmentsOf = (world: World, person: Person) =>
  staffListsOf(world, person).departments;

export const jobTitlesOf = (world: World, person: Person) => staffListsOf(world, person).jobTitles;

/** Makes the lists before anybody changes department. */
export function makeStaffLists(world: World): void {
  for (const person of listPeople(world)) staffListsOf(world, person);
}

export const find = (entries: readonly Entry[], id: unknown): Entry =>
  entries.find((entry) => entry.id === Number(id)) ?? notFound();
