/*
 * Chooses the view that shows the details of a request, by its type. `getRequestView` reduces the
 * type to its kind, looks that up in a table of lazily loaded views, and falls back to a general
 * view for kinds the table doesn't have. Each result also says whether the view stands among tabs.
 */
import { type LazyView, lazyView } from '@/core/loading/lazyView';
import { splitRequestType } from '@/data/requests/REQUEST_TYPES';
import { DetailsFallback } from './DetailsFallback';

type RequestView = {
  View: LazyView<object>;
  /** Without tabs nothing is said about the request but what the view shows. */
  hasTabs: boolean;
};

/**
 * Tabs are the default; the two settlements and the regular review turn them off. The views are
 * made once at module level, which keeps their identity stable between renders, while their code
 * loads only when needed.
 */
const view = (load: Parameters<typeof lazyView<object>>[0], hasTabs = true): RequestView => ({
  View: lazyView(load, DetailsFallback),
  hasTabs,
});

/**
 * Made before the table because two of its keys share it. Calling `view` once for each key would
 * give two different components, and React would remount the screen on a switch between them.
 */
const earnedWage = view(() => import('./EarnedWageRequestDetails/EarnedWageRequestDetails'));

/** Kinds without second-generation details; a request that cancels one is shown like that one. */
const VIEWS: Partial<Record<string, RequestView>> = {
  LetterRequest: view(() => import('./LetterRequestDetails/LetterRequestDetails')),
  Request: view(() => import('./CustomRequestDetails/CustomRequestDetails')),
  ExitReentryVisaRequest: view(
    () => import('./ExitReEntryVisaRequestDetails/ExitReEntryRequestDetails'),
  ),
  ExpenseClaimRequest: view(
    () => import('./ExpenseClaimRequestDetails/ExpenseClaimRequestDetails'),
  ),
  DocumentRequest: view(() => import('./DocumentRequestDetails/DocumentRequestDetails')),
  HiringRequest: view(() => import('./HiringRequestDetails/HiringRequestDetails')),
  InfoChangeRequest: view(() => import('./InfoChangeRequestDetails/InfoChangeRequestDetails')),
  OffboardingRequest: view(() => import('./OffboardingRequestDetails/OffboardingRequestDetails')),
  ResignationRequest: view(() => import('./ResignationRequestDetails/ResignationRequestDetails')),
  LeaveResumptionRequest: view(
    () => import('./LeaveResumptionRequestDetails/LeaveResumptionRequestDetails'),
  ),
  DeviceRegistrationRequest: view(
    () => import('./DeviceRegistrationRequestDetails/DeviceRegistrationRequestDetails'),
  ),
  FinalSettlementRequest: view(
    () => import('./SettlementRequestDetails/FinalSettlementRequestDetails'),
    false,
  ),
  VacationSettlementRequest: view(
    () => import('./SettlementRequestDetails/VacationSettlementRequestDetails'),
    false,
  ),
  RegularReviewRequest: view(() => import('./PayrollDetails/PayrollDetails'), false),
  // The service has two names for them.
  EwaRequest: earnedWage,
  ewa_requests: earnedWage,
};

/**
 * Catches each kind without an entry above, so a new kind of request still gets a view, with tabs,
 * before it has one of its own.
 */
const OTHERS = view(() => import('./OtherRequestDetails'));

/**
 * The table is typed as partial, so a lookup may give undefined and `??` supplies the general
 * view. The default covers a missing type only. Keys must equal the `kind` exactly, including
 * case: 'ewa_requests' is found, 'Ewa_Requests' would not be.
 */
export const getRequestView = (requestType = ''): RequestView =>
  VIEWS[splitRequestType(requestType).kind] ?? OTHERS;
