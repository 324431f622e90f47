import { whenIdle } from '@/utils/whenIdle';

type Preloadable = { preload?: () => Promise<unknown> };

/** The screen just opened comes first. */
const HEAD_START = 500;
const PAUSE = 100;

/** Fetches one view after the other while the client has nothing to do. Answers what ends it. */
export function preloadWhenIdle(views: readonly Preloadable[]): () => void {
  const waiting = [...views];
  let timer = setTimeout(next, HEAD_START);

  function next() {
    whenIdle(async () => {
      // One that can't be fetched now is fetched when it opens.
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
