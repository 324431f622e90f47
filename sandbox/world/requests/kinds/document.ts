import { z } from 'zod';
import {
  addPaper,
  CATEGORIES,
  type Category,
  findFileType,
  IDENTITY_CATEGORIES,
  nameDocument,
} from '../../documents.ts';
import { getPerson } from '../../people.ts';
import { words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';

export type DocumentFacts = {
  category: Category;
  fileTypeId: number | null;
  /** What is written in the document, by the service's own names. */
  fields: Record<string, string>;
};

/** Parts of the form that say nothing about the document itself. */
const FRAME = ['attachments', 'reason', 'category', 'employment_file_type_id'];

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
    const name = nameDocument(category, fileTypeId);
    return {
      ...fields,
      category,
      category_i18n: name,
      document_file_type_name: name,
      file_type: fileTypeId === null ? null : { id: fileTypeId, name },
      metadata: fields,
    };
  },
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
