/*
 * Takes expense reports through their life: claims are attached, the report is submitted for
 * review, then recalled, rejected, or reminded about. A review is a request in the general request
 * system, and the report keeps the ids of its requests, newest last. Changes to the content first
 * pass `requireEditable`, while steps of a review need a report that is in review. `refuse` ends a
 * call, so checks stand before the writes.
 */
import { nowText } from '../clock.ts';
import { getPerson, type Person } from '../people.ts';
import { refuse } from '../Refusal.ts';
import { cancel, reject, remind } from '../requests/decisions.ts';
import { approversOf, fileRequest } from '../requests/fileRequest.ts';
import { REPORT_REQUEST, type ReportFacts } from '../requests/kinds/expenseReport.ts';
import { findRequest } from '../requests/requestStore.ts';
import type { World } from '../World.ts';
import { type Written, words } from '../words.ts';
import { checkReport } from './spendPolicy.ts';
import { currentStepOf, stepsOf } from './spendRecords.ts';
import {
  addReportComment,
  findClaim,
  removeReport,
  type SpendClaim,
  type SpendReport,
  totalOf,
} from './spendStore.ts';

const NOT_YOURS = words('This report is not yours.', 'هذا التقرير ليس لك.');
const CLOSED = words(
  'This report can no longer be changed.',
  'لم يعد من الممكن تعديل هذا التقرير.',
);
const NOT_IN_REVIEW = words(
  'This report does not wait for a decision.',
  'هذا التقرير ليس بانتظار قرار.',
);
const TAKEN = words('This claim is in a report already.', 'هذه المطالبة مضافة إلى تقرير بالفعل.');

/**
 * Both the person the report or claim is for and the one who requested it count as owners.
 */
export const owns = (viewer: Person, { personId, requesterId }: SpendReport | SpendClaim) =>
  [personId, requesterId].includes(viewer.id);

/**
 * A rejected report may be edited and submitted again, unless the rejection was final.
 */
const isOpenToChange = ({ status, preventsResubmission }: SpendReport) =>
  status === 'draft' || (status === 'rejected' && !preventsResubmission);

export function requireEditable(viewer: Person, report: SpendReport) {
  if (!owns(viewer, report) && !viewer.isSuperAdmin) refuse(NOT_YOURS);
  if (!isOpenToChange(report)) refuse(CLOSED);
}

export function submitReport(world: World, viewer: Person, report: SpendReport) {
  requireEditable(viewer, report);
  // Only the first error is shown. Checking before `fileRequest` means that a faulty report leaves
  // no request behind.
  const [error] = checkReport(world, report).errors;
  if (error) refuse(error);
  const total = totalOf(world, report);
  const request = fileRequest<ReportFacts>(world, {
    type: REPORT_REQUEST,
    person: getPerson(world, report.personId),
    createdBy: viewer,
    facts: {
      association_id: report.id,
      metadata: { title: report.title, total_amount: total },
      total,
    },
    reason: report.description,
  });
  // Appended, never replaced: `openRequestOf` and `nextApproversOf` take the last id as the
  // current submission.
  report.requestIds.push(request.id);
  report.status = 'in_review';
  report.submittedAt = report.updatedAt = nowText(world);
}

/**
 * Refuses unless the report is in review, so earlier requests of a draft or a closed report are
 * not acted upon.
 */
const openRequestOf = (world: World, report: SpendReport) =>
  report.status === 'in_review'
    ? findRequest(world, report.requestIds.at(-1) ?? 0)
    : refuse(NOT_IN_REVIEW);

export function recallReport(world: World, viewer: Person, report: SpendReport) {
  cancel(world, viewer, openRequestOf(world, report));
  report.submittedAt = null;
}

export function rejectReport(
  world: World,
  viewer: Person,
  report: SpendReport,
  comments: Written,
  isFinal: boolean,
) {
  // `refuse` does not return, so `step` is defined from here on.
  const step = currentStepOf(world, report) ?? refuse(NOT_IN_REVIEW);
  reject(world, viewer, step.id, comments);
  // Set after `reject`, so a rejection that throws does not lock the report. `isOpenToChange`
  // reads this flag.
  report.preventsResubmission = isFinal;
}

export function deleteReport(world: World, viewer: Person, report: SpendReport) {
  requireEditable(viewer, report);
  removeReport(world, report);
}

export function attachClaims(world: World, viewer: Person, report: SpendReport, ids: number[]) {
  requireEditable(viewer, report);
  const claims = ids.map((id) => findClaim(world, id));
  // All claims are checked before the first is changed, so one that is taken keeps the whole list
  // from being attached. Claims that are in this report already may be listed again.
  if (claims.some(({ reportId }) => reportId !== null && reportId !== report.id)) refuse(TAKEN);
  for (const claim of claims) claim.reportId = report.id;
  report.updatedAt = nowText(world);
}

export function detachClaim(world: World, viewer: Person, report: SpendReport, claimId: number) {
  requireEditable(viewer, report);
  const claim = findClaim(world, claimId);
  // A claim that belongs to another report stays there.
  if (claim.reportId === report.id) claim.reportId = null;
  report.updatedAt = nowText(world);
}

/** The next reviewers: all of them for a draft, those after the current one during a review. */
export function nextApproversOf(world: World, report: SpendReport): Person[] {
  // Outside a review there are no current steps to read, so the approvers are worked out as for a
  // new request.
  if (report.status !== 'in_review') {
    return approversOf(world, { type: REPORT_REQUEST, person: getPerson(world, report.personId) });
  }
  // Steps of an earlier submission that was recalled are still waiting.
  return stepsOf(world, { ...report, requestIds: report.requestIds.slice(-1) })
    .filter(({ status }) => status === 'Waiting')
    .map(({ assigneeId }) => getPerson(world, assigneeId));
}

/** Reminds the current approver. The text becomes a comment of the report. */
export function remindApprover(world: World, report: SpendReport, viewer: Person, text: string) {
  const step = currentStepOf(world, report) ?? refuse(NOT_IN_REVIEW);
  // Comes before the comment, so a reminder that throws leaves none. Blank text reminds without a
  // comment.
  remind(world, viewer, step.id);
  if (text.trim()) addReportComment(world, report, viewer, text);
}
