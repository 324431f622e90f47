import { getRemoteConfigInstance, initRemoteConfig } from '@/core/config/remoteConfig';
import { alerts } from '@/platform/alerts';
import { push } from '@/platform/push';
import { dedupedInitTranslations } from '../launch/bootstrap';
import { updateMaintenance } from '../maintenance/maintenance';
import { askForUpdate } from './askForUpdate';
import { loadVersions, readRemoteVersions } from './loadVersions';
import { waitForConnection } from './waitForConnection';

const NEVER = new Promise<never>(() => undefined);

/** Ends when the service has set other versions while the question is open. */
function waitForOtherVersions() {
  let stop = () => {};
  const changed = new Promise<void>((resolve) => {
    stop = getRemoteConfigInstance().onUpdate(
      (keys) => {
        if (keys.some((key) => key.includes('_version')))
          void initRemoteConfig({ maxAge: 0 }).then(() => resolve());
      },
      () => undefined,
    );
  });
  return { changed, stop };
}

async function passVersionGate(): Promise<void> {
  let versions = await loadVersions();
  while (versions) {
    const question = new AbortController();
    const { changed, stop } = waitForOtherVersions();
    const answered = askForUpdate(versions, question.signal).then(() => true);
    const isPassed = await Promise.race([answered, changed.then(() => false)]);
    stop();
    if (isPassed) return;
    question.abort();
    alerts.clear();
    versions = readRemoteVersions();
  }
}

async function askForNotifications(): Promise<void> {
  const answer = await push.requestPermission();
  if (answer === 'denied') await push.requestPermission();
}

/** Ends when nothing outside the device keeps the client from opening. */
export async function passStartUpGates(): Promise<void> {
  // A device that refuses its storage still has English texts.
  await dedupedInitTranslations().catch(() => undefined);
  await waitForConnection();
  await initRemoteConfig();
  // The maintenance screen now stands in place of the splash, which starts anew after it.
  if (updateMaintenance()) await NEVER;
  await passVersionGate();
  void askForNotifications().catch(() => undefined);
}
