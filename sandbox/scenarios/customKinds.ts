/*
 * Builds two kinds of request with the fields of their forms. Fields are grouped by type, not by
 * place, so position runs across the groups and gives the order: in the first kind the name on the
 * card is 1, the number of cards 2, the languages 3, and so on to the attachment at 8. A new field
 * needs a position that fits this count. The ids come from nextId, so each call draws two from the
 * world.
 */
import type { Company } from '../world/companies.ts';
import { nextId, type World } from '../world/World.ts';
import { words } from '../world/words.ts';

/**
 * Spread into a field to give it its name in both languages as flat keys, while a kind's own name
 * goes through words. The date range doesn't use it, because it names its start and its end
 * separately.
 */
const named = (name_en: string, name_ar: string) => ({ name_en, name_ar });

/** Kinds of request that only this company has. */
export const customKinds = (world: World): Company['customKinds'] => [
  {
    id: nextId(world),
    name: words('Business cards', 'بطاقات عمل'),
    fields: {
      text: [
        { ...named('Name on the card', 'الاسم على البطاقة'), position: 1 },
        {
          ...named('Notes for the printer', 'ملاحظات للمطبعة'),
          position: 7,
          is_long: true,
          is_optional: true,
        },
      ],
      number: [{ ...named('Number of cards', 'عدد البطاقات'), position: 2 }],
      multiple_choice: [
        {
          ...named('Languages', 'اللغات'),
          position: 3,
          is_multiple: true,
          possible_values: ['English', 'العربية', 'Français'],
        },
        {
          ...named('Paper', 'الورق'),
          position: 4,
          possible_values: ['Matt', 'Glossy'],
          is_optional: true,
        },
      ],
      date: [
        {
          position: 5,
          is_range: true,
          start_date_name_en: 'Needed from',
          start_date_name_ar: 'مطلوبة من',
          end_date_name_en: 'Until',
          end_date_name_ar: 'حتى',
        },
      ],
      employees_selector: [
        { ...named('Handed over to', 'تُسلَّم إلى'), position: 6, is_optional: true },
      ],
      attachment: { position: 8, is_enabled: true, is_optional: true },
    },
  },
  {
    id: nextId(world),
    name: words('Additional equipment for the home office', 'معدات إضافية للمكتب المنزلي'),
    fields: {
      text: [
        {
          ...named(
            'Please describe what you will use it for and how often',
            'يرجى توضيح الغرض من استخدامها وعدد مرات الاستخدام',
          ),
          position: 1,
          is_long: true,
        },
      ],
      multiple_choice: [
        {
          ...named('Terms', 'الشروط'),
          position: 2,
          possible_values: [
            'I have read the equipment policy and accept its terms and conditions',
            'I have questions',
          ],
        },
      ],
      attachment: { is_enabled: false },
    },
  },
];
