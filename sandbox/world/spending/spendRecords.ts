/*
 * Turns stored reports, claims, approval steps and comments into the snake_case records that the
 * client receives. Totals, statuses, policy results and the current step are derived anew on each
 * call from the spending store, the policy and the requests. A report points to its requests by
 * id, and the steps of those requests tell who decides. Amounts and statuses pass through
 * eitherForm with the record's id, so a client has to cope with both forms.
 */
import { eitherForm } from '../eitherForm.ts';
import { fileUrl } from '../files.ts';
import { companyOf, getPerson, type Person } from '../people.ts';
import { findRequest } from '../requests/requestStore.ts';
import type { Step } from '../requests/ServiceRequest.ts';
import type { World } from '../World.ts';
import { words } from '../words.ts';
import { findCategory, rateBetween } from './spendConstants.ts';
import { isComplete, MISSING_DETAILS, OUT_OF_POLICY, warningsOf } from './spendPolicy.ts';
import {
  claimsOf,
  findReport,
  listReports,
  type SpendClaim,
  type SpendReport,
  totalOf,
} from './spendStore.ts';

/**
 * The currency follows the person the record belongs to, not the one who raised it.
 */
const currencyOf = (world: World, { personId }: { personId: number }) =>
  companyOf(world, getPerson(world, personId)).currency.code;

/**
 * Joins the steps of all requests in the order of requestIds, so steps of earlier submissions come
 * first.
 */
export const stepsOf = (world: World, { requestIds }: SpendReport): Step[] =>
  requestIds.flatMap((id) => findRequest(world, id).steps);

/** Who may decide on a report now. */
export const currentStepOf = (world: World, report: SpendReport): Step | undefined =>
  report.status === 'in_review'
    ? stepsOf(world, report).find(({ status }) => status === 'Pending')
    : undefined;

/** The difference between the claimed amount and the converted price of a purchase abroad. */
const adjustmentOf = ({ amount, foreign }: SpendClaim) =>
  foreign === null
    ? 0
    : Number(((amount ?? 0) - Number((foreign.amount * foreign.rate).toFixed(2))).toFixed(2));

/**
 * The test against exact zero works because adjustmentOf rounds to two decimals; otherwise a
 * floating-point remainder would pass for an adjustment. A purchase of 40 at a rate of 3.75
 * converts to 150, so a claimed 155 is adjusted by 5.
 */
const isAdjusted = (claim: SpendClaim) => adjustmentOf(claim) !== 0;

/** Amounts come as numbers or as texts. Those of purchases in dinars can have a third decimal. */
const decimal = (id: number, amount: number) =>
  eitherForm(id, amount, amount.toFixed(3).replace(/0$/, ''));

/** Statuses come in lower or in upper case. */
const statusText = (id: number, status: string) => eitherForm(id, status, status.toUpperCase());

export function reportRecord(world: World, report: SpendReport) {
  const claims = claimsOf(world, report);
  const currency = currencyOf(world, report);
  const adjusted = claims.filter(isAdjusted);
  // Counts claims, not warnings, and also decides the report's compliance.
  const broken = claims.filter((claim) => warningsOf(claim).length > 0);
  const step = currentStepOf(world, report);
  // The step's number is its place in the latest request, counted from 1. It is found by identity
  // with indexOf, so findRequest has to hand out the same step objects here as it did for stepsOf.
  const lastRequestId = report.requestIds.at(-1);
  return {
    id: report.id,
    title: report.title,
    description: report.description,
    status: statusText(report.id, report.status),
    requested_amount: decimal(report.id, totalOf(world, report)),
    currency,
    expense_claims_count: claims.length,
    employee_id: report.personId,
    requester_employee_id: report.requesterId,
    employee_name: getPerson(world, report.personId).name,
    created_at: report.createdAt,
    submitted_at: report.submittedAt,
    prevent_resubmission: report.preventsResubmission,
    valid: { value: claims.every(isComplete), tag_i18n: MISSING_DETAILS },
    compliance: { value: broken.length === 0, tag_i18n: OUT_OF_POLICY },
    expense_claims_aggregations: {
      manually_adjusted_claims: adjusted.length,
      non_compliant_count: broken.length,
      manually_adjusted_amount: decimal(
        report.id,
        adjusted.reduce((sum, claim) => sum + adjustmentOf(claim), 0),
      ),
      currency,
    },
    next_approver_ids: step ? [step.assigneeId] : [],
    current_approval:
      step && lastRequestId
        ? { id: step.id, step_count: findRequest(world, lastRequestId).steps.indexOf(step) + 1 }
        : null,
  };
}

/** A claim has the status of its report. */
export function claimStatus(world: World, { reportId }: SpendClaim) {
  // A loose claim is a draft. One that points to a report needs that report to exist, as
  // findReport ends in notFound otherwise. Claims have no 'paid' of their own and stay 'approved'.
  const status = reportId === null ? 'draft' : findReport(world, reportId).status;
  return status === 'paid' ? 'approved' : status;
}

export function claimRecord(world: World, claim: SpendClaim) {
  // The reading is an object while it runs, which gives 'processing'; 'done' gives 'processed',
  // and null, for a claim without a reading, stays null.
  const { foreign, receipt, reading } = claim;
  const currency = currencyOf(world, claim);
  // Stays undefined for a loose claim, and so does expense_report in the record.
  const report = listReports(world).find(({ id }) => id === claim.reportId);
  // Only the first reason is sent; without any, the client gets an empty text.
  const reasons = warningsOf(claim);
  // Prefers the rate that rateBetween gives and falls back on the one stored with the claim. Only
  // the automatic conversion uses it: with 3.70 stored and 3.75 found, a purchase of 40 shows an
  // exchange_rate of 3.70 and a converted amount of 150. The adjustment is still measured by the
  // stored rate.
  const rate = foreign && (rateBetween(foreign.currency, currency) ?? foreign.rate);
  return {
    id: claim.id,
    merchant: claim.merchant,
    amount: claim.amount === null ? null : decimal(claim.id, claim.amount),
    currency,
    original_amount: foreign && decimal(claim.id, foreign.amount),
    original_currency: foreign?.currency ?? null,
    purchase_date: claim.purchaseDate,
    created_at: claim.createdAt,
    status: statusText(claim.id, claimStatus(world, claim)),
    description: claim.description,
    spend_category_id: claim.categoryId,
    category: findCategory(claim.categoryId)?.name ?? null,
    employee_id: claim.personId,
    requester_employee_id: claim.requesterId,
    requester_name: getPerson(world, claim.requesterId).name,
    expense_report_id: claim.reportId,
    expense_report: report && {
      title: report.title,
      status: statusText(report.id, report.status),
      prevent_resubmission: report.preventsResubmission,
      requester_name: getPerson(world, report.requesterId).name,
    },
    attachment_url: receipt && fileUrl(world, receipt),
    attachment_metadata: receipt && { filename: receipt.name, content_type: receipt.type },
    ocr_status: reading && (reading === 'done' ? 'processed' : 'processing'),
    valid: { value: isComplete(claim), tag_i18n: MISSING_DETAILS },
    compliance: {
      value: reasons.length === 0,
      tag_i18n: OUT_OF_POLICY,
      reason_i18n: reasons[0] ?? '',
    },
    multi_currency:
      foreign && rate
        ? {
            is_adjusted: isAdjusted(claim),
            exchange_rate: foreign.rate,
            auto_converted_amount: decimal(claim.id, Number((foreign.amount * rate).toFixed(2))),
            adjustment_reason: foreign.reason,
          }
        : null,
  };
}

/**
 * The client knows no difference between a step whose turn it is and one that waits behind it;
 * both are 'pending'.
 */
const APPROVAL_STATUS = {
  Waiting: 'pending',
  Pending: 'pending',
  Approved: 'approved',
  Rejected: 'rejected',
  Cancelled: 'expired',
} as const;

export function approvalRecords(world: World, report: SpendReport) {
  // Steps of all submissions end up in one list, but step_count starts at 1 again for each
  // request.
  return report.requestIds.flatMap((id) => {
    const { status, steps } = findRequest(world, id);
    return steps.map((step, index) => {
      const assignee = getPerson(world, step.assigneeId);
      // Once a request is no longer pending, a step that is still Waiting would look open by the
      // table above. If the first of two steps was rejected, the second is therefore shown as
      // 'expired'.
      const isLeftOver = step.status === 'Waiting' && status !== 'pending';
      return {
        id: step.id,
        status: isLeftOver ? 'expired' : APPROVAL_STATUS[step.status],
        step_count: index + 1,
        approver_employee_id: assignee.id,
        approver_name: assignee.name,
        approver_role: assignee.jobTitle.name,
        approved_at: step.status === 'Approved' ? step.actionAt : null,
        rejected_at: step.status === 'Rejected' ? step.actionAt : null,
      };
    });
  });
}

/**
 * Stands in for the job title when no next approver is known.
 */
const REVIEWER = words('Reviewer', 'مراجع');

export const nextApproverRecord = (person: Person | undefined) => ({
  approver_role: person?.jobTitle.name ?? REVIEWER,
});

export const commentRecord = (
  world: World,
  { id, authorId, content, createdAt }: SpendReport['comments'][number],
) => {
  // The name goes out twice, in both languages and in English alone.
  const { name } = getPerson(world, authorId);
  return {
    id,
    employee_id: authorId,
    content,
    created_at: createdAt,
    metadata: { employee: { full_name_i18n: name, name: name.en } },
  };
};
