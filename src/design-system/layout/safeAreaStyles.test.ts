import { expect, it } from 'vitest';
import { createSafeAreaStyles } from './createSafeAreaStyles';

it('clears the status bar where the device reports no top inset', () => {
  const styles = createSafeAreaStyles({ top: 0, bottom: 34 }, 24);
  expect(styles.paddingTop).toEqual({ paddingTop: 24 });
  expect(styles.paddingTopAdd8Horizontal).toEqual({ paddingTop: 32, paddingHorizontal: 16 });
  expect(styles.bottomPosition).toEqual({ bottom: 50 });
});

it('leaves the top alone where there is neither an inset nor a status bar', () => {
  const styles = createSafeAreaStyles({ top: 0, bottom: 0 }, undefined);
  expect(styles.paddingTop.paddingTop).toBeUndefined();
  expect(styles.paddingTopAdd8Horizontal.paddingTop).toBe(8);
});
