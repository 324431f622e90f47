import { EXPENSE_REPORT_REQUEST_TYPE } from '../spend/spendRequests';
import type { RequestApprovalItem } from './RequestApprovalItem';
import type { RequestDetails } from './RequestDetails';

type Id = number | string | null | undefined;

/** What can be decided on, by one name in every place that shows it. */
export type DecidedName =
  `approval ${string}` | `request ${string}` | `report ${string}` | `claim ${string}`;

export const nameApproval = (approvalId: Id): DecidedName => `approval ${approvalId}`;

/** A request without an approval can still be cancelled. */
const nameRequest = (approvalId: Id, requestId: Id): DecidedName =>
  approvalId ? nameApproval(approvalId) : `request ${requestId}`;

export const nameDetails = (details: RequestDetails | undefined): DecidedName =>
  nameRequest(details?.approval?.id, details?.id);

/** The spend service decides on expense reports, and knows neither request nor approval. */
export const nameReport = (reportId: Id): DecidedName => `report ${reportId}`;

/** An expense claim, which can be taken out of its report. */
export const nameClaim = (claimId: Id): DecidedName => `claim ${claimId}`;

export const nameRow = ({ id, request_type, request }: RequestApprovalItem): DecidedName =>
  request_type === EXPENSE_REPORT_REQUEST_TYPE && request?.association_id
    ? nameReport(request.association_id)
    : nameRequest(id, request?.id);
