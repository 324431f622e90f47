import type { QueryParams } from '@/core/http/encodeQuery';
import { apiGet, handleApi } from '@/core/http/handleApi';
import { createAppThunk } from '@/core/store/createAppThunk';
import type { CustomRequestKind } from '@/data/requests/lists/requestsListReducer';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import {
  type ActionAnswer,
  postApproveRequest,
  putRequestReturnForCorrection,
} from '@/data/requests/requestsApi';
import {
  createRequestLoad,
  createRequestSubmission,
} from '@/data/requests/slices/createRequestAction';

type Id = number | string;
type Approval = {
  /** The id of the approval, not of the request: the rows of these lists are approvals. */
  requestID: Id;
};
type Rejection = Approval & { body: { request: { comments: string } } };

const QUIET = { isQuiet: true };

/** Here the reason is sent in the query, unlike in the details screen of a request. */
const reject = ({ requestID, body }: Rejection) =>
  handleApi<ActionAnswer>({
    url: `/requests/approvals/${requestID}/reject`,
    method: 'POST',
    params: body,
  });

const approve = ({ requestID }: Approval) => postApproveRequest({ requestID });

/** Quiet, because the screen shows a failure in place of the rows. */
export const getTeamLeaveRequestsList = createRequestLoad(
  'requestsList/getTeamLeaveRequestsList',
  (query: QueryParams) =>
    apiGet<{ data?: { requests?: RequestApprovalItem[] } }>('/requests/approvals', query),
  QUIET,
);

/** Sets the list to its loading state before it is requested. */
export const resetTeamLeaveRequestsList = createAppThunk(
  'requestsList/resetTeamLeaveRequestsList',
  async () => {},
);

const getApprovalId = ({ requestID }: Approval) => requestID;
const approval = { decides: { decision: 'approved', getApprovalId } } as const;
const rejection = { isQuiet: true, decides: { decision: 'rejected', getApprovalId } } as const;

/** The only one of these actions that shows a message after a success. */
export const onApproveAction = createRequestSubmission(
  'requestsList/onApproveAction',
  approve,
  approval,
);

export const onApproveActionHomeScreen = createRequestSubmission(
  'requestsList/onApproveActionHomeScreen',
  approve,
  { ...approval, isQuiet: true },
);

export const onRejectAction = createRequestSubmission(
  'requestsList/onRejectAction',
  reject,
  rejection,
);

export const onRejectActionHomescreen = createRequestSubmission(
  'requestsList/onRejectActionHomescreen',
  reject,
  rejection,
);

export const returnCorrection = createRequestSubmission(
  'requestsList/returnCorrection',
  putRequestReturnForCorrection,
  QUIET,
);

export const getRequestTypes = createRequestLoad(
  'requestsList/requestType',
  (params: QueryParams | undefined) =>
    apiGet<{
      data?: { request_types?: CustomRequestKind[]; archived_request_types?: CustomRequestKind[] };
    }>('/request_types', params),
  QUIET,
);
