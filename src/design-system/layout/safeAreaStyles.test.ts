/*
 * Checks the fallbacks for a missing top inset.
 */
import { expect, it } from 'vitest';
import { createSafeAreaStyles } from './createSafeAreaStyles';

// The bottom is the inset of 34 plus the default spacing of 16.
it('without a top inset, the height of the status bar is used', () => {
  const styles = createSafeAreaStyles({ top: 0, bottom: 34 }, 24);
  expect(styles.paddingTop).toEqual({ paddingTop: 24 });
  expect(styles.paddingTopAdd8Horizontal).toEqual({ paddingTop: 32, paddingHorizontal: 16 });
  expect(styles.bottomPosition).toEqual({ bottom: 50 });
});

// An explicit `undefined` still selects the default parameter, so this relies on
// `StatusBar.currentHeight` having no value in the test environment.
it('without a top inset and a status bar, there is no top padding for them', () => {
  const styles = createSafeAreaStyles({ top: 0, bottom: 0 }, undefined);
  expect(styles.paddingTop.paddingTop).toBeUndefined();
  expect(styles.paddingTopAdd8Horizontal.paddingTop).toBe(8);
});
