import { toWesternDigits } from '@/utils/digits';

const LENGTHS = [2, 2, 4];

/**
 * Formats typed digits as day, month and year with hyphens between them. A hyphen at the end is
 * kept, so that it can be deleted like any other character.
 */
export function maskDate(text: string): string {
  const typed = toWesternDigits(text);
  const digits = typed.replace(/\D/g, '');
  const masked = formatHijriDate(digits);
  const isGroupFull = masked.length === 2 || masked.length === 5;
  return isGroupFull && /\d-$/.test(typed) ? `${masked}-` : masked;
}

/** The digits of a date with hyphens where they belong; more than eight are dropped. */
export function formatHijriDate(text: string): string {
  let rest = text.replace(/\D/g, '');
  const groups = LENGTHS.map((length) => {
    const group = rest.slice(0, length);
    rest = rest.slice(length);
    return group;
  });
  return groups.filter(Boolean).join('-');
}
