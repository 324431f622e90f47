/** Until every dictionary is in place, any text counts as a key. */
export type TranslationKey = string;

export const ENGLISH: ReadonlyMap<string, string> = new Map();
export const ARABIC: ReadonlyMap<string, string> = new Map();
