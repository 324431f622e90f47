import { getStorage } from '@/core/storage/getStorage';
import { getAppLocale, i18n, type Locale } from '@/i18n/i18n';
import { direction } from '@/platform/direction';

const RESTART_DELAY = 100;

/** Whether the layout had to turn, which takes effect with a restart. */
function turnLayout(): boolean {
  const isRTL = getAppLocale() === 'ar';
  if (isRTL === direction.isRTL) return false;
  direction.setRTL(isRTL);
  return true;
}

/** Switches the client's language and keeps it on the device. */
export async function changeLang(
  language: Locale,
  isRestarting = false,
  isRestartingWhenTurned = false,
): Promise<void> {
  if (language === getAppLocale()) return;
  await i18n.changeLanguage(language);
  getStorage().locale = getAppLocale();
  const hasTurned = turnLayout();
  if (hasTurned && isRestartingWhenTurned) direction.restart();
  else if (isRestarting) setTimeout(direction.restart, RESTART_DELAY);
}

/** Makes the layout follow the language; restarts when it doesn't. */
export function syncLayoutDirection(): void {
  if (turnLayout()) direction.restart();
}
