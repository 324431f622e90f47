import { z } from 'zod';
import type {
  CustomFields,
  CustomRequestMetadataEntry,
} from '../../../../src/data/requests/custom/CustomRequestType.ts';
import { companyOf, getPerson } from '../../people.ts';
import { notFound, refuse } from '../../Refusal.ts';
import { words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';
import { requestPerson } from '../requestPeople.ts';

/** The answers, and the form as it was when they were given. */
export type CustomFacts = { fields: CustomFields; answers: CustomRequestMetadataEntry[] };

const answer = z.object({
  name_en: z.string(),
  name_ar: z.string(),
  type: z.enum(['text', 'number', 'multiple_choice', 'date', 'employees_selector']),
  value: z.array(z.string()).min(1),
});

/** Returns the name of a required field without an answer. */
function findMissing({ fields, answers }: CustomFacts) {
  const { attachment, date = [], ...others } = fields;
  const names = [
    ...date.flatMap(({ start_date_name_en, start_date_name_ar, is_optional }) =>
      is_optional ? [] : words(start_date_name_en, start_date_name_ar),
    ),
    ...Object.values(others)
      .flat()
      .flatMap(({ name_en, name_ar, is_optional }) => (is_optional ? [] : words(name_en, name_ar))),
  ];
  return names.find(({ en }) => !answers.some(({ name_en, value }) => name_en === en && value[0]));
}

/** A kind that a company defined itself; it is offered by its own name. */
export const custom = defineKind<CustomFacts>({
  type: 'Request',
  name: words('Request', 'طلب'),
  isOffered: () => false,
  form: defineForm({
    address: '/employees/:id/requests',
    root: 'request',
    fields: z.object({
      metadata: z.array(answer),
      employee_id: z.number(),
      request_type_id: z.number().optional(),
      request_id: z.number().optional(),
    }),
    customTypeId: ({ request_type_id }) => request_type_id,
    read: (world, person, { metadata, request_type_id }, changed) => {
      const kind = companyOf(world, person).customKinds.find(({ id }) => id === request_type_id);
      const facts = {
        fields: changed?.facts.fields ?? kind?.fields ?? notFound(),
        answers: metadata,
      };
      const missing = findMissing(facts);
      if (missing) refuse(words(`${missing.en} is missing.`, `${missing.ar} مطلوب.`));
      return facts;
    },
  }),
  record: (world, { facts: { fields, answers } }) => ({
    request_type_version: { fields },
    metadata: { fields_value: answers },
    selected_employees: answers
      .filter(({ type }) => type === 'employees_selector')
      .flatMap(({ value }) => value.map((id) => requestPerson(getPerson(world, Number(id))))),
  }),
});
