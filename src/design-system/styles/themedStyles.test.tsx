/*
 * Checks when the style hooks build a sheet and when they reuse one. A hook needs a component, so
 * `run` renders a `Probe` inside a `TokenProvider` and returns what the hook gave it. The tests
 * share one cache, but can all use the name `Test`, because each of the three hooks puts its own
 * prefix before it.
 */
import { renderToString } from 'react-dom/server';
import { expect, it } from 'vitest';
import { TokenProvider } from '../theme/TokenProvider';
import { useBaseThemedStyles } from './useBaseThemedStyles';
import { useCachedStyles } from './useCachedStyles';
import { useTypographyThemedStyles } from './useTypographyThemedStyles';

function Probe({ use }: { use: () => void }) {
  use();
  return null;
}

function run<T>(hook: () => T, mode = 'light', locale = 'en'): T {
  const results: T[] = [];
  renderToString(
    <TokenProvider company="abc" mode={mode} locale={locale}>
      <Probe use={() => results.push(hook())} />
    </TokenProvider>,
  );
  return results[0] as T;
}

it('a style sheet is built once for each mode, and not again for another language', () => {
  const read = (mode: string, locale?: string) =>
    run(
      () => useBaseThemedStyles('Test', (_, meta) => [meta.themeMode]).themedStyles,
      mode,
      locale,
    );
  const light = read('light');
  expect(read('dark')).toEqual(['dark']);
  // `toBe` compares identity. The factory makes a new array on each call, so an equal but rebuilt
  // sheet would fail here.
  expect(read('light', 'ar')).toBe(light);
});

it('a style sheet with text styles is built once for each language, and not again for another mode', () => {
  const read = (mode: string, locale: string) =>
    run(
      () =>
        useTypographyThemedStyles('Test', ({ BodyMedium }) => [BodyMedium.lineHeight]).themedStyles,
      mode,
      locale,
    );
  const english = read('light', 'en');
  // The line height differs by language, 20 in English and 24 in Arabic, so a key without the
  // locale would return 20 twice.
  expect([english, read('light', 'ar')]).toEqual([[20], [24]]);
  expect(read('dark', 'en')).toBe(english);
});

it('a style sheet without tokens is built again when its dependency changes', () => {
  let built = 0;
  const read = (deps?: unknown) =>
    run(() =>
      useCachedStyles(
        'Test',
        () => {
          built += 1;
          return { built };
        },
        deps,
      ),
    );
  // Builds happen at the first `undefined`, at the first `a` and at the last `undefined`. Only the
  // sheet of the latest dependency is kept, so going back to an earlier one builds again.
  for (const dependency of [undefined, undefined, 'a', 'a', undefined]) read(dependency);
  expect(built).toBe(3);
});
