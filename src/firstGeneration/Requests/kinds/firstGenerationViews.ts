import { lazyView } from '@/core/loading/lazyView';
import { type RequestKind, splitRequestType } from '@/data/requests/REQUEST_TYPES';
import { DetailsFallback } from '@/requests/details/DetailsFallback';
import { getRequestView } from '@/requests/details/requestViews';

/**
 * Kinds whose details have other content here than in the second generation. All other kinds use
 * the second generation's content in this generation's look.
 */
const LOADS: Partial<Record<RequestKind, () => Promise<{ default: React.ComponentType<object> }>>> =
  {
    AssetRequest: () => import('./Asset/AssetRequestDetails'),
    AssetClearRequest: () => import('./Asset/ClearAssetsRequestDetails'),
    BusinessTripRequest: () => import('./BusinessTripRequestDetails'),
    DelegationRequest: () => import('./Delegation/DelegationDetails'),
    ExcuseRequest: () => import('./Excuse/ExcuseRequestDetails'),
    FlightTicketRequest: () => import('./FlightTicket/FlightTicketRequestDetails'),
    LeaveRequest: () => import('./Leave/LeaveRequestDetails'),
    LoanRequest: () => import('./LoanRequestDetails'),
    MissingPunchRequest: () => import('./PunchCorrection/PunchCorrectionDetails'),
    OvertimeRequest: () => import('./Overtime/OvertimeRequestDetails'),
  };

const VIEWS = new Map(
  Object.entries(LOADS).map(([kind, load]) => [kind, lazyView(load, DetailsFallback)]),
);

/** A request that cancels another one is shown like that one. */
export const getFirstGenerationView = (requestType: string | undefined) =>
  VIEWS.get(splitRequestType(requestType ?? '').kind) ?? getRequestView(requestType).View;
