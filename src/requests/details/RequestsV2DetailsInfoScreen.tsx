import { type LazyView, lazyView } from '@/core/loading/lazyView';
import { splitRequestType } from '@/data/requests/REQUEST_TYPES';
import { DetailsFallback } from './DetailsFallback';
import { useOpenRequest } from './OpenRequestContext';
import { getRequestView } from './requestViews';

const lazy = (load: Parameters<typeof lazyView<object>>[0]) => lazyView(load, DetailsFallback);

const asset = lazy(() => import('../kinds/Asset/AssetRequestDetails'));

/** Every kind with facts of its own; a request that cancels another one is shown like that one. */
const VIEWS: Partial<Record<string, LazyView<object>>> = {
  LeaveRequest: lazy(() => import('../kinds/Leave/LeaveRequestDetails')),
  MissingPunchRequest: lazy(() => import('../kinds/PunchCorrection/PunchCorrectionRequestDetails')),
  DelegationRequest: lazy(() => import('../kinds/Delegation/DelegationRequestDetails')),
  BusinessTripRequest: lazy(() => import('../kinds/BusinessTrip/BusinessTripRequestDetails')),
  FlightTicketRequest: lazy(() => import('../kinds/FlightTicket/FlightTicketRequestDetails')),
  ExcuseRequest: lazy(() => import('../kinds/Excuse/ExcuseRequestDetails')),
  AssetRequest: asset,
  AssetClearRequest: asset,
  LoanRequest: lazy(() => import('../kinds/Loan/LoanRequestDetails')),
  OvertimeRequest: lazy(() => import('../kinds/Overtime/OvertimeRequestDetails')),
};

const findView = (requestType = '') => VIEWS[splitRequestType(requestType).kind];

/** Fetches a kind's view while the request itself is on its way. */
export const preloadRequestDetailsView = (requestType: string | undefined) =>
  findView(requestType)?.preload();

/** The details tab: each kind fills its own. */
export function RequestsV2DetailsInfoScreen() {
  const { details } = useOpenRequest();
  // A link may bring a request of another kind here.
  const View = findView(details.request_type) ?? getRequestView(details.request_type).View;
  return <View />;
}
