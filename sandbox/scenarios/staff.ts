/*
 * Holds the invented staff of the sandbox as plain data, and turns an entry into the facts of a
 * person. The lists keep each text as an English and Arabic pair and leave out what is usual;
 * `factsOf` wraps the pairs with `words` and fills the gaps. The lists are not converted here, so
 * whoever reads them has to pass each entry through `factsOf`.
 */
import { words } from '../world/words.ts';

type Colleague = {
  /**
   * Pairs are read by position, so English has to come first; swapped texts would still satisfy
   * the type.
   */
  first: [en: string, ar: string];
  last: [en: string, ar: string];
  title: [en: string, ar: string];
  /**
   * Counts as male when left out. The Arabic job titles are written out by hand in the matching
   * form, so change both together.
   */
  gender?: 'female' | 'male';
  /**
   * Counts as Saudi when left out.
   */
  nationality?: string;
};

/** A department's people; the first one leads the others. */
export type Department = { name: [en: string, ar: string]; people: Colleague[] };

/**
 * The order within `people` carries meaning: each list starts with its manager, and a new entry
 * placed before that one would become the leader.
 */
export const DEPARTMENTS: Department[] = [
  {
    name: ['Logistics', 'الخدمات اللوجستية'],
    people: [
      {
        first: ['Majed', 'ماجد'],
        last: ['Al-Shammari', 'الشمري'],
        title: ['Logistics manager', 'مدير الخدمات اللوجستية'],
      },
      {
        first: ['Ahmed', 'أحمد'],
        last: ['Hassanein', 'حسنين'],
        title: ['Fleet coordinator', 'منسق الأسطول'],
        nationality: 'Egyptian',
      },
      {
        first: ['Imran', 'عمران'],
        last: ['Qureshi', 'قريشي'],
        title: ['Driver', 'سائق'],
        nationality: 'Pakistani',
      },
      {
        first: ['Bandar', 'بندر'],
        last: ['Al-Mutairi', 'المطيري'],
        title: ['Warehouse supervisor', 'مشرف المستودع'],
      },
      {
        first: ['Joseph', 'جوزيف'],
        last: ['Fernandes', 'فرنانديز'],
        title: ['Forklift operator', 'مشغل رافعة شوكية'],
        nationality: 'Indian',
      },
    ],
  },
  {
    name: ['Finance', 'المالية'],
    people: [
      {
        first: ['Reem', 'ريم'],
        last: ['Al-Dosari', 'الدوسري'],
        title: ['Finance manager', 'مديرة المالية'],
        gender: 'female',
      },
      {
        first: ['Yousef', 'يوسف'],
        last: ['Al-Ghamdi', 'الغامدي'],
        title: ['Senior accountant', 'محاسب أول'],
      },
      {
        first: ['Layla', 'ليلى'],
        last: ['Mansour', 'منصور'],
        title: ['Payroll specialist', 'أخصائية رواتب'],
        gender: 'female',
        nationality: 'Jordanian',
      },
    ],
  },
  {
    name: ['Sales', 'المبيعات'],
    people: [
      {
        first: ['Turki', 'تركي'],
        last: ['Al-Subaie', 'السبيعي'],
        title: ['Sales manager', 'مدير المبيعات'],
      },
      {
        first: ['Hanan', 'حنان'],
        last: ['Al-Juhani', 'الجهني'],
        title: ['Key account manager', 'مديرة حسابات رئيسية'],
        gender: 'female',
      },
      {
        first: ['Rakan', 'راكان'],
        last: ['Al-Anazi', 'العنزي'],
        title: ['Sales representative', 'مندوب مبيعات'],
      },
      {
        first: ['Maria', 'ماريا'],
        last: ['Santos', 'سانتوس'],
        title: ['Sales coordinator', 'منسقة مبيعات'],
        gender: 'female',
        nationality: 'Filipino',
      },
    ],
  },
];

/** The people who work beside the demo's employee. */
export const TEAM: Colleague[] = [
  {
    first: ['Abdulrahman', 'عبدالرحمن'],
    last: ['bin Abdulaziz Al-Muhaisen Al-Tamimi', 'بن عبدالعزيز المحيسن التميمي'],
    title: ['Senior integration and automation engineer', 'مهندس أول للتكامل والأتمتة'],
  },
  {
    first: ['Priya', 'بريا'],
    last: ['Nair', 'ناير'],
    title: ['Quality engineer', 'مهندسة جودة'],
    gender: 'female',
    nationality: 'Indian',
  },
  {
    first: ['Saad', 'سعد'],
    last: ['Al-Qarni', 'القرني'],
    title: ['Software engineer', 'مهندس برمجيات'],
  },
];

/**
 * The full name is joined separately for each language, so English and Arabic parts never mix. For
 * the payroll specialist, gender and nationality come from the entry; for the senior accountant,
 * who has neither, the result says male and Saudi.
 */
export const factsOf = ({
  first,
  last,
  title,
  gender = 'male',
  nationality = 'Saudi',
}: Colleague) => ({
  firstName: words(...first),
  name: words(`${first[0]} ${last[0]}`, `${first[1]} ${last[1]}`),
  title: words(...title),
  gender,
  nationality,
});
