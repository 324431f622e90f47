import { unRegistrationNotification } from '@/core/push/pushRegistration';
import { deleteRegistrationToken } from '@/core/push/pushTokenApi';
import { getStorage } from '@/core/storage/getStorage';
import type { AppDispatch, AppState } from '@/core/store/AppState';
import { identity } from '@/platform/identity';
import { shareWhileRunning } from '@/utils/shareWhileRunning';
import { logOut } from './logOut';

const leave = shareWhileRunning(async (dispatch: AppDispatch, { authUser }: AppState) => {
  const { fcmToken } = getStorage();
  // None of it may keep the person from leaving.
  await Promise.allSettled([
    fcmToken && deleteRegistrationToken(fcmToken),
    unRegistrationNotification(authUser.employee),
    identity.signOutOfGoogle(),
  ]);
  await dispatch(logOut());
});

/** What every "sign out" on a screen dispatches. */
export const signOut = () => (dispatch: AppDispatch, getState: () => AppState) =>
  leave(dispatch, getState());
