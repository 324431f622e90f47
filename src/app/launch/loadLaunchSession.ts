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

/**
 * Applies the language that is stored at the service, unless the person chose one on this device.
 */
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
  /** The employee of the session that is stored on the device. */
  employee: SessionEmployee | undefined;
};

/**
 * Restores the session that is stored on the device, or clears what is left of an ended one.
 * Returns whether the employee couldn't be loaded and another try may help.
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
  // On a first start, the employee is known only now: home's data is requested before home is
  // rendered.
  if (!employee) void prefetchHome(store.getState().authUser);
  await applyLanguagePreference(outcome);
  return !getUser.fulfilled.match(outcome) && !isFinalRefusal(outcome.error);
}
