import { openLocationServicesSettings } from '@/core/device/openLocationServicesSettings';
import { jLogger } from '@/core/logging/jLogger';
import { whenPersonLeaves } from '@/core/session/forgetPerson';
import { type TranslationKey, t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { links } from '@/platform/links';

const failToOpen = (failure: unknown) => jLogger.warn(failure, 'Failed to open settings');

export const openAppLocationPermissionSettings = () => links.openSettings().catch(failToOpen);
export const openDeviceLocationSettings = () => openLocationServicesSettings().catch(failToOpen);

type Wait = { end: () => void; isOver: Promise<void> };
const waits = new Map<TranslationKey, Wait>();

// Whoever waits for the answer of somebody who has left would wait in vain.
whenPersonLeaves(() => {
  for (const { end } of waits.values()) end();
});

/**
 * Says what keeps the position back, and ends when the person has pressed a button. An alert that is
 * open isn't shown again, so everybody who asks for it waits for the same press.
 */
export function offerSettings(title: TranslationKey, openSettings: () => unknown): Promise<void> {
  const open = waits.get(title);
  if (open) return open.isOver;
  let settle = () => {};
  const isOver = new Promise<void>((resolve) => {
    settle = resolve;
  });
  const end = () => {
    waits.delete(title);
    settle();
  };
  waits.set(title, { end, isOver });
  const goToSettings = () => {
    end();
    void openSettings();
  };
  alerts.alert(
    t(title),
    '',
    [
      { text: t('go_to_setting'), onPress: goToSettings },
      { text: t('cancel'), style: 'destructive', onPress: end },
    ],
    { cancelable: false },
  );
  return isOver;
}
