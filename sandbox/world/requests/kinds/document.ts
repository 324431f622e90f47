import { z } from 'zod';
import { parseDay } from '../../days.ts';
import {
  addPaper,
  CATEGORIES,
  type Category,
  findFileType,
  IDENTITY_CATEGORIES,
  nameDocument,
} from '../../documents.ts';
import { getPerson } from '../../people.ts';
import { dateOf, type Written, words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';

export type DocumentFacts = {
  category: Category;
  fileTypeId: number | null;
  /** What is written in the document, by the service's own names. */
  fields: Record<string, Written>;
};

/** Parts of the form that say nothing about the document itself. */
const FRAME = ['attachments', 'reason', 'category', 'employment_file_type_id'];

const PASSPORT = [
  'passport_number',
  'passport_issue_place',
  'passport_issue_date',
  'passport_expiry_date',
];

/** Members that the details return as text to show. */
const SHOWN = [
  ...PASSPORT,
  'document_number',
  'iqama_issue_place',
  'iqama_issue_date',
  'iqama_expiry_date',
  'iqama_expiry_date_ar',
  'expiry_date',
  'description',
];

/** Members that the details also return as they were entered. */
const ENTERED = [...PASSPORT, 'iqama_issue_date_hijri'];

/** Formats a date for reading. Hijri dates stay as they are. */
function writeDay([name, text]: [string, Written]) {
  const day = name.endsWith('_date') && parseDay(String(text));
  if (!day) return [name, text];
  // The other dates are returned only once, and corrections send them back, so they stay English.
  return [name, ENTERED.includes(name) ? dateOf(day) : dateOf(day).en];
}

export const document = defineKind<DocumentFacts>({
  type: 'DocumentRequest',
  name: words('Document', 'مستند'),
  form: defineForm({
    address: '/employees/:id/document_requests',
    root: 'document_request',
    fields: z.looseObject({
      category: z.enum(CATEGORIES),
      employment_file_type_id: z.coerce.number().optional(),
    }),
    read: (_, __, form, changed) => {
      const { category, employment_file_type_id: id } = form;
      const fields = Object.entries(form).filter(([name]) => !FRAME.includes(name));
      return {
        category,
        fileTypeId: category === 'other' ? findFileType(id ?? 0).id : null,
        fields: { ...changed?.facts.fields, ...(Object.fromEntries(fields) as object) },
      };
    },
  }),
  record: (_, { facts: { category, fileTypeId, fields } }) => {
    const written = Object.entries(fields);
    const name = nameDocument(category, fileTypeId);
    return {
      ...Object.fromEntries(written.filter(([field]) => SHOWN.includes(field)).map(writeDay)),
      category,
      category_i18n: name,
      file_type: fileTypeId === null ? null : { id: fileTypeId, name_i18n: name },
      metadata: Object.fromEntries(written.filter(([field]) => ENTERED.includes(field))),
    };
  },
  listed: ['category_i18n'],
  listedOnly: (_, { facts: { category, fileTypeId } }) => ({
    document_file_type_name: nameDocument(category, fileTypeId),
  }),
  onApproved: (world, { personId, facts, attachments }) => {
    const { fields, ...paper } = facts;
    const isIdentity = IDENTITY_CATEGORIES.some(({ id }) => id === facts.category);
    addPaper(world, getPerson(world, personId), {
      ...paper,
      files: attachments,
      facts: isIdentity ? fields : {},
    });
  },
});
