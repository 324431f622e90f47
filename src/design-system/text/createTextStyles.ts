/*
 * Turns a table of named definitions into a function from a palette to a sheet of text styles.
 * `build` scales each size with `normalize`, takes the font from the current families and resolves
 * colour names with `getColor`. The finished sheets are kept in two levels of maps, by families
 * and then by palette, and both are compared by identity.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { appColors } from '../palette/appColors';
import type { Palette } from '../palette/KELVO';
import { type FontFamilies, getFontFamilies } from './fontFamilies';
import { normalize } from './normalize';

type ColorName = keyof Palette | keyof typeof appColors;
type Definition = readonly [
  family: keyof FontFamilies,
  size: number,
  color?: ColorName | `#${string}`,
  fontWeight?: TextStyle['fontWeight'],
];

/**
 * Returns its argument unchanged. The call makes the compiler check each definition and keep the
 * style names as literal types.
 */
export const defineTextStyles = <Name extends string>(styles: Record<Name, Definition>) => styles;

/**
 * The palette takes precedence over `appColors`. A colour found in neither, such as a hex string,
 * is returned as it is.
 */
function getColor(color: ColorName | `#${string}`, palette: Palette): string {
  if (color in palette) return palette[color as keyof Palette];
  return appColors[color as keyof typeof appColors] ?? color;
}

/**
 * Returns a function that builds the text styles of a palette and language on first use and caches
 * them.
 */
export function createTextStyles<Name extends string>(definitions: Record<Name, Definition>) {
  type Sheet = Readonly<Record<Name | 'align', TextStyle>>;
  // Both languages currently share one families object and therefore one sheet. The weak keys let
  // sheets go together with a palette that is no longer in use.
  const sheets = new Map<FontFamilies, WeakMap<Palette, Sheet>>();

  function build(palette: Palette, families: FontFamilies): Sheet {
    const sheet = { align: { alignSelf: 'flex-start' } } as Record<Name | 'align', TextStyle>;
    for (const name of Object.keys(definitions) as Name[]) {
      const [family, size, color, fontWeight] = definitions[name];
      sheet[name] = {
        fontSize: normalize(size),
        fontFamily: families[family],
        ...(color && { color: getColor(color, palette) }),
        ...(fontWeight && { fontWeight }),
      };
    }
    return StyleSheet.create(sheet);
  }

  return (palette: Palette): Sheet => {
    // Read on each call, so that the next call after a language change uses the right families.
    const families = getFontFamilies();
    const byPalette = sheets.get(families) ?? new WeakMap<Palette, Sheet>();
    sheets.set(families, byPalette);
    const sheet = byPalette.get(palette) ?? build(palette, families);
    byPalette.set(palette, sheet);
    return sheet;
  };
}
