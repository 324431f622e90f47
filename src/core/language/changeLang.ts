import { keepOpenDrafts } from '@/core/session/drafts';
import { getStorage } from '@/core/storage/getStorage';
import { getAppLocale, i18n, type Locale } from '@/i18n/i18n';
import { direction } from '@/platform/direction';
import { wait } from '@/utils/wait';

const RESTART_DELAY = 100;
/** Longer than a restart takes (in ms), so that callers don't continue before it. */
const RESTART_TIME = 3000;

function restart(): Promise<void> {
  keepOpenDrafts();
  direction.restart();
  return wait(RESTART_TIME);
}

/**
 * Mirrors the layout if the language needs it. Returns whether it did; a restart is then necessary.
 */
function turnLayout(): boolean {
  const isRTL = getAppLocale() === 'ar';
  if (isRTL === direction.isRTL) return false;
  direction.setRTL(isRTL);
  return true;
}

/** Changes the client's language and stores the choice on the device. */
export async function changeLang(
  language: Locale,
  isRestarting = false,
  isRestartingWhenTurned = false,
): Promise<void> {
  if (language === getAppLocale()) return;
  await i18n.changeLanguage(language);
  getStorage().locale = getAppLocale();
  const hasTurned = turnLayout();
  if (hasTurned && isRestartingWhenTurned) return restart();
  if (!isRestarting) return;
  await wait(RESTART_DELAY);
  await restart();
}

/** Restarts the client if the layout has the wrong direction for the language. */
export async function syncLayoutDirection(): Promise<void> {
  if (turnLayout()) await restart();
}
