import { whenIdle } from '@/utils/whenIdle';

type Preloadable = { preload?: () => Promise<unknown> };

/** Delay in ms before the first module, so that the screen just opened loads first. */
const HEAD_START = 500;
const PAUSE = 100;

/**
 * Loads the modules of views one after the other while the client is idle. Returns a function that
 * stops this.
 */
export function preloadWhenIdle(views: readonly Preloadable[]): () => void {
  const waiting = [...views];
  let timer = setTimeout(next, HEAD_START);

  function next() {
    whenIdle(async () => {
      // After an error, the module is loaded when its view opens.
      await waiting
        .shift()
        ?.preload?.()
        .catch(() => undefined);
      if (waiting.length > 0) timer = setTimeout(next, PAUSE);
    });
  }
  return () => {
    clearTimeout(timer);
    waiting.length = 0;
  };
}
