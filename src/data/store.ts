import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { dropLateAnswers } from '@/core/store/dropLateAnswers';
import { attendanceRequestReducer } from './attendance/attendanceRequestReducer';
import { correctionRequestReducer } from './requests/correction/correctionRequestReducer';
import { excuseRequestReducer } from './requests/excuse/excuseRequestReducer';
import { leaveRequestReducer } from './requests/leave/leaveRequestReducer';
import { requestsListReducer } from './requests/lists/requestsListReducer';
import { overtimeRequestReducer } from './requests/overtime/overtimeRequestReducer';
import { requestDetailsReducer } from './requests/requestDetails/requestDetailsReducer';
import { authUserReducer, SIGNED_OUT } from './session/authUserReducer';
import { logOut } from './session/logOut';
import { sessionAlerts } from './session/sessionAlerts';

const slices = combineReducers({
  authUser: authUserReducer,
  attendanceRequest: attendanceRequestReducer,
  requestsList: requestsListReducer,
  requestDetails: requestDetailsReducer,
  overtimeRequest: overtimeRequestReducer,
  excuseRequest: excuseRequestReducer,
  leaveRequest: leaveRequestReducer,
  correctionRequest: correctionRequestReducer,
});

type Slices = ReturnType<typeof slices>;

declare module '@/core/store/AppState' {
  interface AppState extends Slices {}
}

/** Signing out starts every slice anew; only the company stays, for its sign-in screen. */
function rootReducer(state: Slices | undefined, action: UnknownAction): Slices {
  if (logOut.fulfilled.match(action)) {
    const company = state?.authUser.company ?? SIGNED_OUT.company;
    return slices({ authUser: { ...SIGNED_OUT, company } } as Slices, action);
  }
  return slices(state, action);
}

export const store = configureStore({
  reducer: rootReducer,
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({ serializableCheck: false, immutableCheck: false }).concat(
      sessionAlerts,
      dropLateAnswers(logOut.fulfilled.match),
    ),
  devTools: false,
});
