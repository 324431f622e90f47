import type { Updates } from './contract';

/** The names of all scripts change with every build. */
const SCRIPT = /<script src="(\/_expo\/[^"]+)"/;
/** The person sees no more than a spinner meanwhile. */
const LONGEST_WAIT = 5000;
/** Key of the build for which the page was reloaded last. */
const RELOADED = 'reloaded for';

/** A browser gets the newest code with every load. */
export const updates: Updates = {
  sync: async (_settings, onStatus) => onStatus('up to date'),
  restartIfReplaced: async (prepare) => {
    const signal = AbortSignal.timeout(LONGEST_WAIT);
    const page = await fetch('/', { cache: 'no-store', signal });
    const offered = (await page.text()).match(SCRIPT)?.[1];
    const running = document.querySelector('script[src^="/_expo/"]')?.getAttribute('src');
    // Reloading again wouldn't help, for example where two servers have different builds.
    const isTried = sessionStorage.getItem(RELOADED) === offered;
    if (!offered || offered === running || isTried) return false;
    sessionStorage.setItem(RELOADED, offered);
    await prepare();
    location.reload();
    return true;
  },
  getLabel: async () => null,
};
