import { checkNetworkAvailable } from '@/core/device/checkNetworkAvailable';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { connectivity } from '@/platform/connectivity';

/** Resolves once the device is online. Until then an alert offers only to try again. */
export async function waitForConnection(): Promise<void> {
  while (!(await checkNetworkAvailable())) {
    await new Promise<void>((resolve) => {
      const retry = { text: t('start.retry'), onPress: resolve };
      alerts.alert(t('start.no_connection'), '', [retry], { cancelable: false });
    });
    await connectivity.refresh();
  }
}
