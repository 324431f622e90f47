import { unRegistrationNotification } from '@/core/push/pushRegistration';
import { deleteRegistrationToken } from '@/core/push/pushTokenApi';
import { getStorage } from '@/core/storage/getStorage';
import type { AppDispatch, AppState } from '@/core/store/AppState';
import { identity } from '@/platform/identity';
import { shareWhileRunning } from '@/utils/shareWhileRunning';
import { wait } from '@/utils/wait';
import { logOut } from './logOut';

/** A service that doesn't answer must not hold up somebody who wants to go. */
const PATIENCE = 4000;

const leave = shareWhileRunning(async (dispatch: AppDispatch, { authUser }: AppState) => {
  const { fcmToken } = getStorage();
  const farewells = Promise.allSettled([
    fcmToken && deleteRegistrationToken(fcmToken),
    unRegistrationNotification(authUser.employee),
    identity.signOutOfGoogle(),
  ]);
  await Promise.race([farewells, wait(PATIENCE)]);
  await dispatch(logOut());
});

/** What every "sign out" on a screen dispatches. */
export const signOut = () => (dispatch: AppDispatch, getState: () => AppState) =>
  leave(dispatch, getState());
