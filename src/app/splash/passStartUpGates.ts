import { getRemoteConfigInstance, initRemoteConfig } from '@/core/config/remoteConfig';
import { jLogger } from '@/core/logging/jLogger';
import { alerts } from '@/platform/alerts';
import { push } from '@/platform/push';
import { dedupedInitTranslations } from '../launch/bootstrap';
import { updateMaintenance } from '../maintenance/maintenance';
import { askForUpdate } from './askForUpdate';
import { loadVersions, readRemoteVersions } from './loadVersions';
import { waitForConnection } from './waitForConnection';

const NEVER = new Promise<never>(() => undefined);

/** What matters before anybody is signed in. */
const FOLLOWED = ['_version', 'is_phone_login_enabled'];

/** Ends when the service has set something else that the start depends on, and it has been fetched. */
function waitForOtherSettings() {
  let stop = () => {};
  const changed = new Promise<void>((resolve) => {
    stop = getRemoteConfigInstance().onUpdate(
      (keys) => {
        if (keys.some((key) => FOLLOWED.some((part) => key.includes(part))))
          void initRemoteConfig({ maxAge: 0 }).then(() => resolve());
      },
      (failure) => jLogger.debug('Remote config update stream error', failure),
    );
  });
  return { changed, stop };
}

/** The versions may change for as long as the client stays closed, so the question may come late. */
async function passVersionGate(session: Promise<unknown>): Promise<void> {
  let versions = await loadVersions();
  for (;;) {
    const question = new AbortController();
    let isAsking = true;
    const { changed, stop } = waitForOtherSettings();
    const answered = versions ? askForUpdate(versions, question.signal) : undefined;
    const passed = Promise.resolve(answered).then(() => {
      isAsking = false;
      return session;
    });
    const isPassed = await Promise.race([passed.then(() => true), changed.then(() => false)]);
    stop();
    if (isPassed) return;
    question.abort();
    if (isAsking) alerts.clear();
    versions = readRemoteVersions();
  }
}

async function askForNotifications(): Promise<void> {
  const answer = await push.requestNotificationPermission();
  if (answer === 'denied') await push.requestNotificationPermission();
}

/** Ends when the session is there and nothing outside the device keeps the client from opening. */
export async function passStartUpGates(session: Promise<unknown>): Promise<void> {
  // A device that refuses its storage still has English texts.
  await dedupedInitTranslations().catch(() => undefined);
  await waitForConnection();
  await initRemoteConfig();
  // The maintenance screen now stands in place of the splash, which starts anew after it.
  if (updateMaintenance()) await NEVER;
  await passVersionGate(session);
  void askForNotifications().catch(() => undefined);
}
