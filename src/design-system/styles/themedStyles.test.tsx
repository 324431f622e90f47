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

it('builds a sheet once for each mode, whatever the language', () => {
  const read = (mode: string, locale?: string) =>
    run(
      () => useBaseThemedStyles('Test', (_, meta) => [meta.themeMode]).themedStyles,
      mode,
      locale,
    );
  const light = read('light');
  expect(read('dark')).toEqual(['dark']);
  expect(read('light', 'ar')).toBe(light);
});

it('builds sheets that depend on the text styles once for each language', () => {
  const read = (mode: string, locale: string) =>
    run(
      () =>
        useTypographyThemedStyles('Test', ({ BodyMedium }) => [BodyMedium.lineHeight]).themedStyles,
      mode,
      locale,
    );
  const english = read('light', 'en');
  expect([english, read('light', 'ar')]).toEqual([[20], [24]]);
  expect(read('dark', 'en')).toBe(english);
});

it('builds a plain sheet anew for another dependency', () => {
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
  for (const dependency of [undefined, undefined, 'a', 'a', undefined]) read(dependency);
  expect(built).toBe(3);
});
