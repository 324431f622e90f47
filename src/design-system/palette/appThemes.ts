/*
 * Lists the palettes by theme name; `KELVO` is the only one.
 */
import { KELVO, type Palette } from './KELVO';

export const appThemes: Readonly<Record<'KELVO', Palette>> = { KELVO };
