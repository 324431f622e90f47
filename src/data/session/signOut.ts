/*
 * Signing out sends the farewells side by side, waits until they have settled or `FAREWELL_TIME`
 * is over, and then dispatches `logOut`. The same `patience` goes on to `logOut`, so both stages
 * draw on one waiting time.
 */
import { giveUpPushToken } from '@/core/push/giveUpPushToken';
import { unRegistrationNotification } from '@/core/push/pushRegistration';
import { deleteRegistrationToken } from '@/core/push/pushTokenApi';
import { getStorage } from '@/core/storage/getStorage';
import type { AppDispatch, AppState } from '@/core/store/AppState';
import { identity } from '@/platform/identity';
import { shareWhileRunning } from '@/utils/shareWhileRunning';
import { wait } from '@/utils/wait';
import { FAREWELL_TIME, logOut } from './logOut';

const leave = shareWhileRunning(async (dispatch: AppDispatch, { authUser }: AppState) => {
  const { fcmToken } = getStorage();
  const patience = wait(FAREWELL_TIME);
  // Turns false only once the deletion has succeeded. A failed or slow deletion, or a missing
  // token, therefore ends in `giveUpPushToken`.
  let isRegistered = true;
  const farewells = Promise.allSettled([
    fcmToken &&
      deleteRegistrationToken(fcmToken).then(() => {
        isRegistered = false;
      }),
    unRegistrationNotification(authUser.employee),
    identity.signOutOfGoogle(),
  ]);
  // `allSettled` keeps one failed farewell from stopping the sign-out.
  await Promise.race([farewells, patience]);
  if (isRegistered) giveUpPushToken();
  await dispatch(logOut({ patience }));
});

/** What every "sign out" on a screen dispatches. */
export const signOut = () => (dispatch: AppDispatch, getState: () => AppState) =>
  leave(dispatch, getState());
