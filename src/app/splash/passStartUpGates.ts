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

/** Parts of the names of those remote settings that matter before somebody has signed in. */
const FOLLOWED = ['_version', 'is_phone_login_enabled'];

/** Resolves when a remote setting that matters for the start has changed and been fetched. */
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

/**
 * Asks for an update where one is needed. If the required versions change before the client has
 * opened, the question is withdrawn and the new versions are checked.
 */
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

/**
 * Resolves when the session is loaded and the client may open: there is a connection, no
 * maintenance, and no update that is required.
 */
export async function passStartUpGates(session: Promise<unknown>): Promise<void> {
  // If the device's storage fails, English texts are still there.
  await dedupedInitTranslations().catch(() => undefined);
  await waitForConnection();
  await initRemoteConfig();
  // The maintenance screen has replaced the splash. After the maintenance, the start begins again.
  if (updateMaintenance()) await NEVER;
  await passVersionGate(session);
  void askForNotifications().catch(() => undefined);
}
