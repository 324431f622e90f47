import { formatHijriDate } from '../CustomTextInput/hijriDate';

type Rules = { removeSpaces?: boolean; isHijriDate?: boolean };

/** What a form keeps of the text that was typed over the `current` one. */
export function getStoredText(typed: string, current: string, rules: Rules): string {
  if (rules.removeSpaces) return typed.trim();
  const isDeleting = typed.length < current.length;
  return rules.isHijriDate && !isDeleting ? formatHijriDate(typed) : typed;
}
