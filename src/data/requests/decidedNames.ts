import { EXPENSE_REPORT_REQUEST_TYPE } from '../spend/spendRequests';
import type { RequestApprovalItem } from './RequestApprovalItem';
import type { RequestDetails } from './RequestDetails';

type Id = number | string | null | undefined;

/** Identifies something that can be decided on. Every place that shows it uses the same name. */
export type DecidedName =
  `approval ${string}` | `request ${string}` | `report ${string}` | `claim ${string}`;

export const nameApproval = (approvalId: Id): DecidedName => `approval ${approvalId}`;

/** A request without an approval can still be cancelled, so it is named by its own id. */
const nameRequest = (approvalId: Id, requestId: Id): DecidedName =>
  approvalId ? nameApproval(approvalId) : `request ${requestId}`;

export const nameDetails = (details: RequestDetails | undefined): DecidedName =>
  nameRequest(details?.approval?.id, details?.id);

/**
 * Decisions on expense reports go to the spend service, which knows neither the request nor its
 * approval.
 */
export const nameReport = (reportId: Id): DecidedName => `report ${reportId}`;

/** An expense claim, which can be taken out of its report. */
export const nameClaim = (claimId: Id): DecidedName => `claim ${claimId}`;

export const nameRow = ({ id, request_type, request }: RequestApprovalItem): DecidedName =>
  request_type === EXPENSE_REPORT_REQUEST_TYPE && request?.association_id
    ? nameReport(request.association_id)
    : nameRequest(id, request?.id);
