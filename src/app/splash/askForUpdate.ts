import { BuildConfig, IS_PROD_MODE } from '@/core/config/BuildConfig';
import { getIsHuawei } from '@/core/device/getIsHuawei';
import { jLogger } from '@/core/logging/jLogger';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import type { AlertButton } from '@/platform/alerts/contract';
import { device } from '@/platform/device';
import { lifecycle } from '@/platform/lifecycle';
import { wait } from '@/utils/wait';
import { isLowerVersion } from './isLowerVersion';
import type { Versions } from './loadVersions';

/** Milliseconds for the store to open before the client closes. */
const EXIT_DELAY = 2000;

function askOnce(canSkip: boolean): Promise<'update' | 'skip'> {
  return new Promise((resolve) => {
    const skip = () => resolve('skip');
    const update: AlertButton = { text: t('update'), onPress: () => resolve('update') };
    const later: AlertButton = { text: t('start.skip'), onPress: skip, style: 'cancel' };
    alerts.alert(t('please_update'), t('update_detail'), canSkip ? [update, later] : [update], {
      cancelable: canSkip,
      onDismiss: canSkip ? skip : undefined,
    });
  });
}

async function openStore(): Promise<void> {
  const { APP_GALLERY_URL, PLAY_STORE_URL } = BuildConfig;
  try {
    await lifecycle.openStorePage(getIsHuawei() ? APP_GALLERY_URL : PLAY_STORE_URL);
  } catch (failure) {
    jLogger.error(failure, 'The store page did not open');
    return;
  }
  await wait(EXIT_DELAY);
  lifecycle.exit();
}

/** Resolves when the installed version may be used, or when `signal` withdraws the question. */
export async function askForUpdate({ store, minimum }: Versions, signal: AbortSignal) {
  const { appVersion } = device.getFacts();
  if (!IS_PROD_MODE || !isLowerVersion(appVersion, store)) return;
  const canSkip = !isLowerVersion(appVersion, minimum);
  // Asks again if the store didn't open or the client couldn't close itself.
  while (!signal.aborted && (await askOnce(canSkip)) === 'update') await openStore();
}
