/*
 * Answers three requests about papers: listing an employee's files, adding to them, and listing
 * the company documents that concern one employee. Each handler turns an id from the request into
 * a person of the world held in the context. The world's document functions then do the work, and
 * the result is wrapped in the service's usual answer.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { readBody, readId, readQuery } from '../service/input.ts';
import { done, ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { addPaper, companyDocuments, employmentFiles, findFileType } from '../world/documents.ts';
import { storeDataUri } from '../world/files.ts';
import { getPerson } from '../world/people.ts';
import { Misuse } from '../world/Refusal.ts';
import { holdsRight } from '../world/rights.ts';
import { words } from '../world/words.ts';

const ADDED = words('The document was added.', 'تمت إضافة المستند.');

/**
 * A paper needs at least one file. The type id may come as text, so "7" is read as 7.
 */
const employmentFile = z.object({
  employment_file_type_id: z.coerce.number(),
  files: z.array(z.object({ data: z.string(), filename: z.string() })).min(1),
  expiry_date: z.string().optional(),
  description: z.string().optional(),
});

const ofPerson = z.object({
  include_in_employees_profile: z.literal('true'),
  employee_id: z.coerce.number(),
});

/** The papers that the company keeps about its people, and those that it gives them. */
export const documentRoutes = new Hono<ServiceEnv>()
  .get('/employees/:id/employment_files', (c) => {
    const { world } = c.var;
    return ok(c, { employment_files: employmentFiles(world, getPerson(world, readId(c))) });
  })
  .post('/employees/:id/employment_files', (c) => {
    const { world, viewer } = c.var;
    const person = getPerson(world, readId(c));
    // Asked before the body is read, so that a viewer without the right stores no file.
    if (!holdsRight(world, viewer, person, 'manage_documents')) {
      throw new Misuse(`${viewer.code} has to ask for it`);
    }
    const { employment_file_type_id, files } = readBody(c, employmentFile);
    // Fields are evaluated in order: the type is looked up before any file is stored, so a failed
    // lookup leaves no files behind.
    addPaper(world, person, {
      category: 'other',
      fileTypeId: findFileType(employment_file_type_id).id,
      files: files.map(({ filename, data }) => storeDataUri(world, filename, data)),
      facts: {},
    });
    return done(c, ADDED);
  })
  .get('/company_attachments', (c) => {
    const { employee_id } = readQuery(c, ofPerson);
    const { world } = c.var;
    return ok(c, { company_attachments: companyDocuments(world, getPerson(world, employee_id)) });
  });
