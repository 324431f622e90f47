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
  /** Of the approval, which is what a row of these lists is. */
  requestID: Id;
};
type Rejection = Approval & { body: { request: { comments: string } } };

const QUIET = { isQuiet: true };

/** The reason goes into the address here, unlike where a request's details are rejected. */
const reject = ({ requestID, body }: Rejection) =>
  handleApi<ActionAnswer>({
    url: `/requests/approvals/${requestID}/reject`,
    method: 'POST',
    params: body,
  });

const approve = ({ requestID }: Approval) => postApproveRequest({ requestID });

/** The screen says a failure where the rows would be. */
export const getTeamLeaveRequestsList = createRequestLoad(
  'requestsList/getTeamLeaveRequestsList',
  (query: QueryParams) =>
    apiGet<{ data?: { requests?: RequestApprovalItem[] } }>('/requests/approvals', query),
  QUIET,
);

/** Shows the list as loading before it is asked for. */
export const resetTeamLeaveRequestsList = createAppThunk(
  'requestsList/resetTeamLeaveRequestsList',
  async () => {},
);

const getApprovalId = ({ requestID }: Approval) => requestID;
const approval = { decides: { decision: 'approved', getApprovalId } } as const;
const rejection = { isQuiet: true, decides: { decision: 'rejected', getApprovalId } } as const;

/** The only one of these that says its success. */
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
