/*
 * Lists, creates, changes and deletes expense claims on behalf of the viewer. The handlers check
 * the input with zod, find a claim by the id in the address, leave the work to the functions of
 * the world, and reply with a record or a message in two languages. A claim comes into being
 * either from a filled-in form or from the photo of a receipt alone.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';
import { dayText, flag, numbers } from '../service/fields.ts';
import { readBody, readId, readQuery } from '../service/input.ts';
import { done, ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import {
  changeClaim,
  checkClaim,
  createClaim,
  deleteClaim,
  requirePolicy,
  scanReceipt,
} from '../world/spending/claims.ts';
import { findClaims } from '../world/spending/spendLists.ts';
import { claimRecord } from '../world/spending/spendRecords.ts';
import { findClaim } from '../world/spending/spendStore.ts';
import { words } from '../world/words.ts';
import { paged, readFilter, spendFilter } from './spendFilters.ts';

/**
 * The content must hold the file itself as a data URL, so an ordinary web address is turned down.
 */
const receipt = z.object({
  content: z.string().startsWith('data:'),
  content_type: z.string(),
  filename: z.string(),
});

/**
 * One schema serves creating, saving, finalizing and the compliance check. In expense_report_id,
 * null has to be tried before the number: coercion would turn null into 0, a report id, whereas
 * now null stays null and '12' becomes 12. Leaving the key out altogether fails.
 */
const claimBody = z.object({
  purchase_date: dayText,
  amount: z.number(),
  original_amount: z.number().optional(),
  attachment: receipt.optional(),
  merchant: z.string().optional(),
  spend_category_id: z.number().optional(),
  description: z.string().optional(),
  expense_report_id: z.union([z.null(), z.coerce.number()]),
  original_currency: z.string().optional(),
  currency: z.string().optional(),
  exchange_rate: z.number().optional(),
  adjustment_reason: z.string().optional(),
});

/**
 * The two optional filters stay undefined when they aren't sent, which keeps "not asked" apart
 * from false.
 */
const claimList = spendFilter.extend({
  merchant: z.string().default(''),
  category_ids: numbers,
  expense_report_id: z.coerce.number().optional(),
  is_attached_to_expense_report: flag.optional(),
});

const CREATED = words('Expense claim created', 'تم إنشاء مطالبة المصروفات');
const SAVED = words('Expense claim saved', 'تم حفظ مطالبة المصروفات');
const DELETED = words('Expense claim deleted', 'تم حذف مطالبة المصروفات');

/**
 * Serves both the plain save and finalize, which differ only in isFiled.
 */
function save(c: Context<ServiceEnv>, isFiled = false) {
  const { world, viewer } = c.var;
  const claim = findClaim(world, readId(c));
  const sent = readBody(c, claimBody);
  // Has to come before changeClaim: it looks at the values just sent, so a refusal here leaves the
  // stored claim as it was.
  if (isFiled) requirePolicy(sent);
  changeClaim(world, viewer, claim, sent);
  return done(c, SAVED);
}

export const spendClaimRoutes = new Hono<ServiceEnv>()
  .get('/v1/expense_claims', (c) => {
    const { world, viewer } = c.var;
    const query = readQuery(c, claimList);
    // The merchant parameter is the search text for claims. readFilter leaves search to its
    // callers because reports are searched by title instead.
    const claims = findClaims(world, viewer, {
      ...readFilter(query),
      search: query.merchant,
      categoryIds: query.category_ids,
      reportId: query.expense_report_id,
      isInReport: query.is_attached_to_expense_report,
    });
    return ok(
      c,
      paged('expense_claims', claims, query, (claim) => claimRecord(world, claim)),
    );
  })
  .post('/v1/expense_claims', (c) => {
    const { world, viewer } = c.var;
    createClaim(world, viewer, readBody(c, claimBody));
    return done(c, CREATED);
  })
  .post('/v1/expense_claims/check_compliance', (c) => ok(c, checkClaim(readBody(c, claimBody))))
  .get('/v1/expense_claims/:id', (c) => {
    const { world } = c.var;
    return ok(c, { expense_claim: claimRecord(world, findClaim(world, readId(c))) });
  })
  .patch('/v1/expense_claims/:id', (c) => save(c))
  .post('/v2/expense_claims/:id/finalize', (c) => save(c, true))
  .delete('/v1/expense_claims/:id', (c) => {
    const { world, viewer } = c.var;
    deleteClaim(world, viewer, findClaim(world, readId(c)));
    return done(c, DELETED);
  })
  // The photo of a receipt becomes a claim, which is filled in while the receipt is read.
  .post('/v3/expense_claims', (c) => {
    const { world, viewer } = c.var;
    const { attachment } = readBody(c, z.object({ attachment: receipt }));
    // Only the id goes back; with it the client can ask for the claim again and see what has been
    // filled in.
    const { id } = scanReceipt(world, viewer, attachment);
    return ok(c, { expense_claim_ocr: { expense_claim: { id } } });
  });
