import { type LazyView, lazyView } from '@/core/loading/lazyView';
import { splitRequestType } from '@/data/requests/REQUEST_TYPES';
import { DetailsFallback } from './DetailsFallback';

type RequestView = {
  View: LazyView<object>;
  /** Without tabs nothing is said about the request but what the view shows. */
  hasTabs: boolean;
};

const view = (load: Parameters<typeof lazyView<object>>[0], hasTabs = true): RequestView => ({
  View: lazyView(load, DetailsFallback),
  hasTabs,
});

const earnedWage = view(() => import('../kinds/EarnedWage/EarnedWageRequestDetails'));

/** Kinds without second-generation details; a request that cancels one is shown like that one. */
const VIEWS: Partial<Record<string, RequestView>> = {
  LetterRequest: view(() => import('../kinds/Letter/LetterRequestDetails')),
  Request: view(() => import('../kinds/Custom/CustomRequestDetails')),
  ExitReentryVisaRequest: view(() => import('../kinds/ExitReentryVisa/ExitReEntryRequestDetails')),
  ExpenseClaimRequest: view(() => import('../kinds/ExpenseClaim/ExpenseClaimRequestDetails')),
  DocumentRequest: view(() => import('../kinds/Document/DocumentRequestDetails')),
  HiringRequest: view(() => import('../kinds/Hiring/HiringRequestDetails')),
  InfoChangeRequest: view(() => import('../kinds/InfoChange/InfoChangeRequestDetails')),
  OffboardingRequest: view(() => import('../kinds/Offboarding/OffboardingRequestDetails')),
  ResignationRequest: view(() => import('../kinds/Resignation/ResignationRequestDetails')),
  LeaveResumptionRequest: view(
    () => import('../kinds/LeaveResumption/LeaveResumptionRequestDetails'),
  ),
  DeviceRegistrationRequest: view(
    () => import('../kinds/DeviceRegistration/DeviceRegistrationRequestDetails'),
  ),
  FinalSettlementRequest: view(
    () => import('../kinds/FinalSettlement/FinalSettlementRequestDetails'),
    false,
  ),
  VacationSettlementRequest: view(
    () => import('../kinds/VacationSettlement/VacationSettlementRequestDetails'),
    false,
  ),
  RegularReviewRequest: view(() => import('../kinds/RegularReview/PayrollDetails'), false),
  // The service has two names for them.
  EwaRequest: earnedWage,
  ewa_requests: earnedWage,
};

const OTHERS = view(() => import('./OtherRequestDetails'));

export const getRequestView = (requestType = ''): RequestView =>
  VIEWS[splitRequestType(requestType).kind] ?? OTHERS;
