/*
 * Builds the app's one Redux store from its slices. A dispatched action goes through the default
 * middleware, then through the three that are added here, and reaches `rootReducer`, which passes
 * it to the combined slices. When signing out has succeeded, it gives them a nearly empty state
 * instead. The type of the state is derived from the slices, so a new slice needs no separate
 * type.
 */
import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { dropLateAnswers } from '@/core/store/dropLateAnswers';
import { requestsListReducer } from './requests/lists/requestsListReducer';
import { authUserReducer, SIGNED_OUT } from './session/authUserReducer';
import { forgetWithScreens } from './session/forgetWithScreens';
import { logOut } from './session/logOut';
import { sessionAlerts } from './session/sessionAlerts';
import * as attendance from './slices/attendanceSlices';
import * as finance from './slices/financeSlices';
import { notificationRequest } from './slices/notificationSlices';
import * as records from './slices/recordSlices';
import { requestDetails } from './slices/requestSlices';
import * as staff from './slices/staffSlices';

/**
 * Screens read `authUser` here, the first generation also `requestsList` and the statistics in
 * `attendanceRequest`. All other responses are read from the query cache.
 */
const slices = combineReducers({
  authUser: authUserReducer,
  attendanceRequest: attendance.attendanceRequest,
  requestDetails,
  notificationRequest,
  letterRequest: staff.letterRequest,
  requestsList: requestsListReducer,
  businessTripRequest: finance.businessTripRequest,
  assetsClearRequest: staff.assetsClearRequest,
  overtimeRequest: attendance.overtimeRequest,
  exitReEntryRequest: finance.exitReEntryRequest,
  getDelegators: staff.getDelegators,
  expenseClaimRequest: finance.expenseClaimRequest,
  excuseRequest: attendance.excuseRequest,
  leaveRequest: attendance.leaveRequest,
  resignationRequest: staff.resignationRequest,
  teamMembers: records.teamMembers,
  correctionRequest: attendance.correctionRequest,
  personal: records.personal,
  contracts: records.contracts,
  assets: records.assets,
  leaves: records.leaves,
  salaryAndFinancial: records.salaryAndFinancial,
  documents: records.documents,
  loanRequest: finance.loanRequest,
  customRequest: staff.customRequest,
  hiringRequest: staff.hiringRequest,
  flightRequest: finance.flightRequest,
  finalSettlementRequest: finance.finalSettlementRequest,
  vacationSettlementRequest: finance.vacationSettlementRequest,
  onboarding: records.onboarding,
});

type Slices = ReturnType<typeof slices>;

/**
 * Merges the slices into the `AppState` interface, so code can use the type of the whole state
 * without importing the store, which itself imports the reducers.
 */
declare module '@/core/store/AppState' {
  interface AppState extends Slices {}
}

/** Signing out starts every slice anew; only the company stays, for its sign-in screen. */
function rootReducer(state: Slices | undefined, action: UnknownAction): Slices {
  // Only a sign-out that has succeeded matches; its pending and rejected actions go to the slices
  // like others.
  if (logOut.fulfilled.match(action)) {
    // `state` is undefined until the store has been initialized, and the company may be empty;
    // both fall back to the signed-out value.
    const company = state?.authUser.company ?? SIGNED_OUT.company;
    // The cast hides that the other slices are absent. `combineReducers` calls their reducers with
    // undefined, to which each answers with its initial state.
    return slices({ authUser: { ...SIGNED_OUT, company } } as Slices, action);
  }
  return slices(state, action);
}

export const store = configureStore({
  reducer: rootReducer,
  // `concat` keeps the default middleware, including the one for thunks, in front. With both
  // checks off, development builds report neither values that can't be serialized nor state
  // changed outside a reducer. `dropLateAnswers` gets the same matcher that makes `rootReducer`
  // start anew, so the two must keep agreeing on when a session ends.
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({ serializableCheck: false, immutableCheck: false }).concat(
      forgetWithScreens,
      sessionAlerts,
      dropLateAnswers(logOut.fulfilled.match),
    ),
  devTools: false,
});
