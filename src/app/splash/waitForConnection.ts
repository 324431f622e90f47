import { checkNetworkAvailable } from '@/core/device/checkNetworkAvailable';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { connectivity } from '@/platform/connectivity';

/** Ends once the device is online; until then the person can only try again. */
export async function waitForConnection(): Promise<void> {
  while (!(await checkNetworkAvailable())) {
    await new Promise<void>((resolve) => {
      const retry = { text: t('start.retry'), onPress: resolve };
      alerts.alert(t('start.no_connection'), '', [retry], { cancelable: false });
    });
    await connectivity.refresh();
  }
}
