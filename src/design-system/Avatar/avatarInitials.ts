import { isRTL } from '../utils/constants';

/** Digits and punctuation don't count as initials. */
export const firstValidLetter = (word: string): string => /\p{L}/u.exec(word)?.[0] ?? '';

export function generateAvatarInitials(name?: string | null, rtl = isRTL): string | null {
  const words = name?.split(/\s+/).filter(Boolean) ?? [];
  const [first = '', ...rest] = words.map(firstValidLetter);
  // Two Arabic letters side by side would join and change their shape, so only one is shown.
  if (rtl) return first || null;
  const letters = first ? first + (rest.at(-1) ?? '') : rest.find(Boolean);
  return letters?.toUpperCase() || null;
}

export function resolveAvatarInitials(
  name?: string | null,
  initials?: string | null,
  rtl = isRTL,
): string | null {
  if (!initials) return generateAvatarInitials(name, rtl);
  const letters = [...initials];
  return rtl ? (letters[0] ?? null) : letters.slice(0, 2).join('').toUpperCase();
}
