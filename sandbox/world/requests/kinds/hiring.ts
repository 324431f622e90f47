/*
 * Defines the hiring request, which is offered to people who have at least one subordinate. A
 * submitted form passes the schema, `read` turns it into facts, and `record` and `listedOnly` turn
 * those facts into what clients get. The start date is stored whole but leaves `record` only as a
 * month, so `read` has to look at the earlier facts when a request is changed.
 */
import { z } from 'zod';
import { dayText } from '../../../service/fields.ts';
import type { Day } from '../../days.ts';
import { subordinatesOf } from '../../people.ts';
import { refuse } from '../../Refusal.ts';
import { monthOf, type Written, words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';

export type HiringFacts = {
  title_en: string;
  title_ar: string;
  no_of_vacancies: number;
  start_date?: Day;
  description?: Written;
  location_id?: number;
  employment_type_id?: number;
  business_unit_id?: number;
  department_id?: number;
  hiring_manager_id?: number;
};

const id = z.number().optional();

export const hiring = defineKind<HiringFacts>({
  type: 'HiringRequest',
  name: words('Hiring', 'توظيف'),
  hasSecondApproval: true,
  isOffered: (world, person) => subordinatesOf(world, person).length > 0,
  form: defineForm({
    address: '/employees/:id/hiring_requests',
    root: 'hiring_request',
    fields: z.object({
      request_type: z.literal('HiringRequest'),
      employee_id: z.number(),
      title_en: z.string(),
      title_ar: z.string(),
      no_of_vacancies: z.string(),
      start_date: dayText.optional(),
      description: z.string().optional(),
      location_id: id,
      employment_type_id: id,
      business_unit_id: id,
      department_id: id,
      hiring_manager_id: id,
    }),
    // `request_type` and `employee_id` are taken out here so that they don't end up in the facts.
    read: (_, __, { request_type, employee_id, no_of_vacancies, ...position }, changed) => {
      // The count arrives as text: '3' becomes 3, while '2.5', '0' and 'two' are refused.
      const count = Number(no_of_vacancies);
      if (!Number.isInteger(count) || count < 1) {
        refuse(words('Say how many people you need.', 'حدد عدد الأشخاص المطلوبين.'));
      }
      // Forms don't get the exact start date back, so a change without one keeps the old one.
      const { start_date } = changed?.facts ?? {};
      // A submitted `start_date` is part of `position`, which is spread later and so wins over the
      // kept one.
      return { ...(start_date && { start_date }), ...position, no_of_vacancies: count };
    },
  }),
  record: (_, { facts: { start_date, ...position } }) => ({
    ...position,
    month_and_year_i18n: start_date ? monthOf(start_date) : null,
  }),
  listed: ['title_en', 'title_ar', 'no_of_vacancies'],
  listedOnly: (_, { facts }) => ({ title_i18n: words(facts.title_en, facts.title_ar) }),
});
