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

// After a sign-out, nobody may answer the alert any more. The calls that wait for a press end here.
whenPersonLeaves(() => {
  for (const { end } of waits.values()) end();
});

/**
 * Shows an alert that says why there is no position, and resolves when a button is pressed. While
 * the same alert is open, further calls don't show it again but wait for the same press.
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
