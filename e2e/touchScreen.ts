import type { Page } from '@playwright/test';

/**
 * Swipes with a finger at height `y`. A mouse would select text, which ends the swipe. With `isQuick`,
 * the finger is said to move as quickly on a busy machine too.
 */
export async function touchScreen(page: Page, y: number, { isQuick = false } = {}) {
  const session = await page.context().newCDPSession(page);
  let time = Date.now() / 1000;
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) => {
    time += 0.01;
    return session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: x === undefined ? [] : [{ x, y }],
      ...(isQuick && { timestamp: time }),
    });
  };
  let place = 0;
  return {
    start: async (x: number) => {
      place = x;
      await send('touchStart', x);
    },
    moveTo: async (x: number) => {
      const from = place;
      for (let step = 1; step <= 10; step += 1) {
        place = from + ((x - from) * step) / 10;
        await send('touchMove', place);
      }
    },
    end: () => send('touchEnd'),
  };
}
