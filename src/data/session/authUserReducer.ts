/*
 * Holds the session part of the Redux store: the chosen company, the employee and the progress of
 * a sign-in. Apart from `restoreSession`, its changes are reactions to actions of the neighbouring
 * modules: the cases store payloads, and the matchers handle what several thunks share, such as
 * the `fetching` flag. Redux Toolkit runs the matching case first and then all matching matchers
 * in order, so a fulfilled `signIn` stores its answer and also ends the progress.
 */
import {
  createSlice,
  isAnyOf,
  isFulfilled,
  isPending,
  isRejected,
  type PayloadAction,
} from '@reduxjs/toolkit';
import type { AuthUserState } from './AuthUserState';
import { setNotAuthorized, setPasswordExpired } from './authorisationActions';
import { getAssociatedCompaniesUsingEmail, validateCompany } from './companyActions';
import { getUser } from './getUser';
import { signInWithGoogle, signInWithGoogleLoading, signInWithMicrosoft } from './identityActions';
import { logOut } from './logOut';
import { changeNewPassword, createNewPassword, forgetPassword } from './passwordActions';
import { changeLanguageAPI, getEmployeeNationality } from './profileActions';
import { signIn, ssoSignIn } from './signInActions';

export const SIGNED_OUT: AuthUserState = {
  fetching: false,
  company: {},
  device_registered_in_last_login: false,
  isLoggedIn: false,
  nationality: null,
  associated_companies: [],
};

const WITH_PROGRESS = [
  validateCompany,
  signIn,
  ssoSignIn,
  signInWithMicrosoft,
  getUser,
  logOut,
  forgetPassword,
  createNewPassword,
  changeNewPassword,
  changeLanguageAPI,
  getEmployeeNationality,
  getAssociatedCompaniesUsingEmail,
] as const;
/**
 * `signInWithGoogle` is listed here but not above, because its progress starts with
 * `signInWithGoogleLoading` and not when the thunk is pending.
 */
const WITH_END = [
  ...WITH_PROGRESS,
  signInWithGoogle,
  setNotAuthorized,
  setPasswordExpired,
] as const;

const authUserSlice = createSlice({
  name: 'authUser',
  initialState: SIGNED_OUT,
  reducers: {
    restoreSession: (_, { payload }: PayloadAction<AuthUserState>) => payload,
  },
  extraReducers: (builder) =>
    builder
      .addCase(validateCompany.fulfilled, (state, { payload }) => {
        state.company = payload.data;
        // An employee loaded earlier must not be combined with the newly chosen company.
        state.employee = undefined;
      })
      .addCase(getEmployeeNationality.fulfilled, (state, { payload }) => {
        // An empty list or a missing nationality gives null, the same value as in `SIGNED_OUT`.
        state.nationality = payload.data?.[0]?.nationality ?? null;
      })
      .addCase(getAssociatedCompaniesUsingEmail.fulfilled, (state, { payload }) => {
        state.associated_companies = payload.data?.organizations ?? [];
      })
      .addCase(getUser.fulfilled, (state, { payload }) => {
        // `getUser` rejects an answer without an employee, so a failed refresh doesn't get here
        // and leaves the former employee in place.
        state.employee = payload.data?.employee;
        state.hide_announcement = payload.data?.hide_announcement;
        state.isLoggedIn = true;
      })
      .addMatcher(isAnyOf(signIn.fulfilled, ssoSignIn.fulfilled), (state, { payload }) => {
        const { data } = payload;
        state.two_factor_required = data?.two_factor_required;
        state.password_reset_token = data?.password_reset_token;
        state.device_registered_in_last_login = data?.device_registered_in_last_login ?? false;
      })
      .addMatcher(isPending(signIn, ssoSignIn), (state) => {
        // Clears the answer of the previous attempt, so that its demand for a code or its reset
        // token doesn't last into the new one.
        state.two_factor_required = null;
        state.password_reset_token = null;
        state.device_registered_in_last_login = false;
      })
      .addMatcher(isAnyOf(isPending(...WITH_PROGRESS), signInWithGoogleLoading), (state) => {
        state.fetching = true;
      })
      .addMatcher(isAnyOf(isFulfilled(...WITH_END), isRejected(...WITH_END)), (state) => {
        state.fetching = false;
      }),
});

export const authUserReducer = authUserSlice.reducer;
export const { restoreSession } = authUserSlice.actions;
