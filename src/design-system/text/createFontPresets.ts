import { type FontFamilies, getFontFamilies } from './fontFamilies';
import { normalize } from './normalize';

export type FontPreset = { fontSize: number; fontFamily: string };

/**
 * Font sizes and families by name. The family is a getter, because it may change with the language.
 */
export function createFontPresets<Name extends string>(
  presets: Record<Name, readonly [family: keyof FontFamilies, size: number]>,
): Readonly<Record<Name, FontPreset>> {
  const result = {} as Record<Name, FontPreset>;
  for (const name of Object.keys(presets) as Name[]) {
    const [family, size] = presets[name];
    Object.defineProperty(result, name, {
      enumerable: true,
      get: () => ({ fontSize: normalize(size), fontFamily: getFontFamilies()[family] }),
    });
  }
  return result;
}
