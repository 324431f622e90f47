import { applyApiSessionDefaults } from '@/core/http/applyApiSessionDefaults';
import { changeLang } from '@/core/language/changeLang';
import { jLogger } from '@/core/logging/jLogger';
import { unRegistrationNotification } from '@/core/push/pushRegistration';
import { isFinalRefusal } from '@/core/query/queryClient';
import { getStorage } from '@/core/storage/getStorage';
import type { AppDispatch } from '@/core/store/AppState';
import { getUser } from '@/data/session/getUser';
import { logOut } from '@/data/session/logOut';
import type { SessionEmployee } from '@/data/session/SessionEmployee';
import { store } from '@/data/store';
import { isSupportedLocale } from '@/i18n/i18n';
import { getGeneration } from '@/navigation/generations/useGeneration';

/** The language kept at the service applies unless the person chose another on this device. */
export async function applyLanguagePreference(outcome: unknown): Promise<void> {
  if (!getUser.fulfilled.match(outcome)) return;
  const language = outcome.payload.data?.employee?.employee_configurations?.find(
    ({ name }) => name === 'language_preference',
  )?.value;
  if (!isSupportedLocale(language)) return;
  const storage = getStorage();
  const isChosenHere = storage.langPreference?.preference === true;
  storage.langPreference = { language, preference: false };
  if (storage.locale !== language && !isChosenHere) await changeLang(language, false, true);
}

type Launch = {
  dispatch: AppDispatch;
  /** Of the session that the device has kept. */
  employee: SessionEmployee | undefined;
};

/**
 * Takes up the session that the device keeps, or ends what is left of one. Answers whether asking
 * for the employee once more may help.
 */
export async function loadLaunchSession({ dispatch, employee }: Launch): Promise<boolean> {
  applyApiSessionDefaults();
  if (!getStorage().accessToken) {
    unRegistrationNotification(employee).catch((failure) =>
      jLogger.debug('Failed to drop the push topics of a stale session', failure),
    );
    await dispatch(logOut({ deleteSession: false }));
    return false;
  }
  const { prefetchHome } = getGeneration();
  const [outcome] = await Promise.all([
    dispatch(getUser({})),
    prefetchHome(store.getState().authUser),
  ]);
  // On a first start only the answer says whose home it is: its data is on its way before it is drawn.
  if (!employee) void prefetchHome(store.getState().authUser);
  await applyLanguagePreference(outcome);
  return !getUser.fulfilled.match(outcome) && !isFinalRefusal(outcome.error);
}
