/*
 * Serves the expense reports and gathers the whole spend service behind one session check. A
 * report route finds its report by the id in the address, lets a function of the world act on it,
 * and replies with a record or a message. The report routes are mounted with v1 in their base,
 * while the claim and constant routes carry versions of their own, from v1 to v3, and so are
 * mounted one level higher.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';
import { texts } from '../service/fields.ts';
import { readBody, readId, readQuery } from '../service/input.ts';
import { done, ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { requireSession } from '../service/session.ts';
import { notFound } from '../world/Refusal.ts';
import { approve } from '../world/requests/decisions.ts';
import {
  attachClaims,
  deleteReport,
  detachClaim,
  nextApproversOf,
  recallReport,
  rejectReport,
  remindApprover,
  requireEditable,
  submitReport,
} from '../world/spending/reports.ts';
import { findApprovables, findReports } from '../world/spending/spendLists.ts';
import { checkReport } from '../world/spending/spendPolicy.ts';
import {
  approvalRecords,
  commentRecord,
  currentStepOf,
  nextApproverRecord,
  reportRecord,
} from '../world/spending/spendRecords.ts';
import { addReport, addReportComment, findReport } from '../world/spending/spendStore.ts';
import { words } from '../world/words.ts';
import { spendClaimRoutes } from './spendClaims.ts';
import { spendConstantRoutes } from './spendConstants.ts';
import { paged, readFilter, spendFilter } from './spendFilters.ts';

/**
 * Adds to the shared filters what only reports have: the title to search by and the two kinds of
 * sync status.
 */
const reportList = spendFilter.extend({
  title: z.string().default(''),
  payroll_sync_status: texts,
  account_sync_status: texts,
});

/**
 * Used for creating and for editing. Trimming comes before the length check, so a title of nothing
 * but spaces is turned down.
 */
const reportBody = z.object({
  title: z.string().trim().min(1),
  description: z.string().nullish(),
});
const content = z.object({ content: z.string().min(1) });
/**
 * A reminder may go without text, unlike a comment, whose content needs at least one character.
 */
const reminder = z.object({ content: z.string().default('') });

const MESSAGES = {
  created: words('Expense report created', 'تم إنشاء تقرير المصروفات'),
  saved: words('Expense report saved', 'تم حفظ تقرير المصروفات'),
  deleted: words('Expense report deleted', 'تم حذف تقرير المصروفات'),
  submitted: words('Expense report sent for review', 'تم إرسال تقرير المصروفات للمراجعة'),
  recalled: words('Expense report recalled', 'تم سحب تقرير المصروفات'),
  approved: words('Expense report approved', 'تمت الموافقة على تقرير المصروفات'),
  rejected: words('Expense report rejected', 'تم رفض تقرير المصروفات'),
  attached: words('Claims added to the report', 'تمت إضافة المطالبات إلى التقرير'),
  detached: words('Claim removed from the report', 'تمت إزالة المطالبة من التقرير'),
  commented: words('Comment added', 'تمت إضافة التعليق'),
  reminded: words('Reminder sent', 'تم إرسال التذكير'),
};

const reportOf = (c: Context<ServiceEnv>) => findReport(c.var.world, readId(c));

/**
 * The order of registration counts: /approvables stands before /:id, which would otherwise match
 * it and take the word for an id.
 */
const reportRoutes = new Hono<ServiceEnv>()
  .get('/', (c) => {
    const { world, viewer } = c.var;
    const query = readQuery(c, reportList);
    const reports = findReports(world, viewer, {
      ...readFilter(query),
      search: query.title,
      payrollSync: query.payroll_sync_status,
      accountingSync: query.account_sync_status,
    });
    return ok(
      c,
      paged('expense_reports', reports, query, (report) => reportRecord(world, report)),
    );
  })
  .get('/approvables', (c) => {
    const { world, viewer } = c.var;
    const query = readQuery(c, reportList);
    const reports = findApprovables(world, viewer, { ...readFilter(query), search: query.title });
    return ok(
      c,
      paged('expense_reports', reports, query, (report) => reportRecord(world, report)),
    );
  })
  .post('/', (c) => {
    const { world, viewer } = c.var;
    // The default covers only a missing description; one sent as null passes through, so both end
    // up as null.
    const { title, description = null } = readBody(c, reportBody);
    const report = addReport(world, viewer, { title, description });
    return ok(c, { expense_report: reportRecord(world, report) }, MESSAGES.created);
  })
  .get('/:id', (c) => ok(c, { expense_report: reportRecord(c.var.world, reportOf(c)) }))
  .patch('/:id', (c) => {
    const report = reportOf(c);
    // Has to run before the assignment below, which changes the report directly with no further
    // check of whether it may be edited.
    requireEditable(c.var.viewer, report);
    // The body is read and checked before anything is assigned, so bad input changes nothing. Only
    // keys that were sent are copied: a missing description keeps the old one, while null clears
    // it.
    Object.assign(report, readBody(c, reportBody));
    return done(c, MESSAGES.saved);
  })
  .post('/:id/cancel', (c) => {
    // Cancelling removes the report, in contrast to recall, which has a route of its own below.
    deleteReport(c.var.world, c.var.viewer, reportOf(c));
    return done(c, MESSAGES.deleted);
  })
  .post('/:id/check_compliance', (c) => ok(c, checkReport(c.var.world, reportOf(c))))
  .post('/:id/submit', (c) => {
    submitReport(c.var.world, c.var.viewer, reportOf(c));
    return done(c, MESSAGES.submitted);
  })
  .post('/:id/recall', (c) => {
    recallReport(c.var.world, c.var.viewer, reportOf(c));
    return done(c, MESSAGES.recalled);
  })
  .post('/:id/approve', (c) => {
    const { world, viewer } = c.var;
    // approve wants the id of the approval step, not of the report. If the report has no current
    // step, notFound takes over and approve is not reached.
    approve(world, viewer, (currentStepOf(world, reportOf(c)) ?? notFound()).id);
    return done(c, MESSAGES.approved);
  })
  .post('/:id/reject', (c) => {
    const metadata = z.object({ prevent_resubmission: z.boolean().default(false) });
    const body = z.object({ comments: z.string(), metadata: metadata.optional() });
    const { comments, metadata: more } = readBody(c, body);
    // Final only if the client says so: both missing metadata and metadata without the flag give
    // false.
    const isFinal = more?.prevent_resubmission === true;
    rejectReport(c.var.world, c.var.viewer, reportOf(c), comments, isFinal);
    return done(c, MESSAGES.rejected);
  })
  .get('/:id/report_approvals', (c) => ok(c, approvalRecords(c.var.world, reportOf(c))))
  .get('/:id/applicable_approvals', (c) =>
    ok(c, nextApproversOf(c.var.world, reportOf(c)).map(nextApproverRecord)),
  )
  .get('/:id/comments', (c) => {
    // The page is required here, since a missing one is coerced to NaN and fails.
    const { page } = readQuery(c, z.object({ page: z.coerce.number() }));
    const { comments } = reportOf(c);
    // The query carries no page size, so it is fixed at 50; frame has the shape that paged
    // expects.
    const frame = { page, per_page: 50 };
    return ok(
      c,
      paged('comments', comments, frame, (comment) => commentRecord(c.var.world, comment)),
    );
  })
  .post('/:id/comments', (c) => {
    const { world, viewer } = c.var;
    addReportComment(world, reportOf(c), viewer, readBody(c, content).content);
    return done(c, MESSAGES.commented);
  })
  .post('/:id/send_reminder', (c) => {
    // The report comes before the viewer here and in addReportComment, the other way round from
    // submitReport, recallReport and the like.
    remindApprover(c.var.world, reportOf(c), c.var.viewer, readBody(c, reminder).content);
    return done(c, MESSAGES.reminded);
  })
  .post('/:id/attach_claims', (c) => {
    // Ids may come as numbers or as text, so '5' and 5 mean the same claim. An empty list is
    // turned down.
    const body = z.object({ expense_claim_ids: z.array(z.coerce.number()).min(1) });
    const { expense_claim_ids } = readBody(c, body);
    attachClaims(c.var.world, c.var.viewer, reportOf(c), expense_claim_ids);
    return done(c, MESSAGES.attached);
  })
  .post('/:id/expense_claims/:claimId/attach', (c) => {
    // A single claim goes in as a list of one, so this route and the one above share attachClaims
    // and its rules.
    attachClaims(c.var.world, c.var.viewer, reportOf(c), [readId(c, 'claimId')]);
    return done(c, MESSAGES.attached);
  })
  .post('/:id/expense_claims/:claimId/detach', (c) => {
    // Two ids are read from the address: the report's by default, the claim's by its name.
    detachClaim(c.var.world, c.var.viewer, reportOf(c), readId(c, 'claimId'));
    return done(c, MESSAGES.detached);
  });

/** The spend service, which has a base address of its own. */
export const spendingRoutes = new Hono<ServiceEnv>()
  .use(requireSession)
  .route('/spend_management/v1/expense_reports', reportRoutes)
  .route('/spend_management', spendClaimRoutes)
  .route('/spend_management', spendConstantRoutes);
