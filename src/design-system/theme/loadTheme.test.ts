/*
 * Checks that the light and dark themes of a company have the same structure, and that an unknown
 * company, mode or locale is logged and replaced by the default theme.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { loadTheme } from './loadTheme';

afterEach(() => vi.restoreAllMocks());

/**
 * Lists the tokens as dotted paths such as `colors.sys.bg.page`. Arrays count as values, so an
 * easing curve is a single path.
 */
const getPaths = (tree: object, prefix = ''): string[] =>
  Object.entries(tree).flatMap(([key, value]) =>
    typeof value === 'object' && !Array.isArray(value)
      ? getPaths(value, `${prefix}${key}.`)
      : [`${prefix}${key}`],
  );

it.each(['abc', 'kelvo'])(
  'the dark %s theme has the same tokens as the light one, in the same order',
  (company) => {
    const [light, dark] = ['light', 'dark'].map((mode) =>
      loadTheme({ company, mode, locale: 'en' }),
    );
    // Comparing lists of paths also checks the order, which `toEqual` would ignore between two
    // objects.
    expect(getPaths(dark ?? {})).toEqual(getPaths(light ?? {}));
  },
);

// Plain objects inherit a `constructor`, so these rows fail if a lookup accepts more than own
// keys.
it.each([
  ['xyz', 'light', 'en', 'Company xyz not found in theme map'],
  ['constructor', 'light', 'en', 'Company constructor not found in theme map'],
  ['abc', 'system', 'en', 'Mode system not found for company abc'],
  ['abc', 'light', 'fr', 'Locale fr not found for abc-light'],
  ['abc', 'light', 'constructor', 'Locale constructor not found for abc-light'],
])('an unknown theme (%s, %s, %s) becomes the default', (company, mode, locale, reason) => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const tokens = loadTheme({ company, mode, locale });
  expect(log).toHaveBeenCalledWith(
    `Failed to load theme for ${company}-${mode}-${locale}:`,
    new Error(reason),
  );
  expect(tokens.typography.BodyMedium.fontFamily).toBe('Onest-Regular');
  expect(tokens.colors.comp.btn.secondary.border.default).toBe('#9595a2');
  expect(tokens.colors.sys.bg.page).toBeUndefined();
});
