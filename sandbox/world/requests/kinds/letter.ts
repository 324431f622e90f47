/*
 * Defines the letter request and the types of letter to choose from. The form sends the id of a
 * type, and `read` swaps it for the whole entry, so the facts carry the names and nothing later
 * has to look the type up.
 */
import { z } from 'zod';
import { dayText } from '../../../service/fields.ts';
import type { Day } from '../../days.ts';
import { notFound } from '../../Refusal.ts';
import { type Words, words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';

/**
 * Both fields share one object, so the two names can't differ.
 */
const letterType = (id: number, en: string, ar: string) => {
  const name = words(en, ar);
  return { id, name, name_i18n: name };
};

export const LETTER_TYPES = [
  letterType(1, 'Salary certificate', 'شهادة راتب'),
  letterType(2, 'Employment certificate', 'شهادة عمل'),
  letterType(3, 'Letter to an embassy', 'خطاب إلى سفارة'),
  letterType(4, 'Salary transfer commitment', 'خطاب التزام بتحويل الراتب'),
];

export type LetterFacts = {
  letter_type: { name: Words };
  directed_to_en: string;
  directed_to_ar: string;
  date: Day;
};

export const letter = defineKind<LetterFacts>({
  type: 'LetterRequest',
  name: words('Letter', 'خطاب'),
  form: defineForm({
    address: '/employees/:id/letter_requests',
    root: 'letter_request',
    fields: z.object({
      letter_type_id: z.number(),
      directed_to_en: z.string(),
      directed_to_ar: z.string(),
      date: dayText,
    }),
    // An id that is not in the list ends in `notFound` before any facts are made.
    read: (_, __, { letter_type_id, ...letter }) => ({
      ...letter,
      letter_type: LETTER_TYPES.find(({ id }) => id === letter_type_id) ?? notFound(),
    }),
  }),
  // Passes on just the name of the type, without the id and `name_i18n` that the stored entry also
  // has.
  record: (_, { facts: { letter_type, directed_to_en, directed_to_ar } }) => ({
    letter_type: { name: letter_type.name },
    directed_to_en,
    directed_to_ar,
  }),
  listed: ['letter_type'],
});
