import { formatHijriDate } from '../CustomTextInput/hijriDate';

type Rules = {
  removeSpaces?: boolean;
  isHijriDate?: boolean;
  /** Characters that are removed from the text. */
  without?: RegExp;
};

/** The text to store after the input has changed from `current` to `typed`. */
export function getStoredText(typed: string, current: string, rules: Rules): string {
  if (rules.removeSpaces) return typed.trim();
  if (rules.without) return typed.replace(rules.without, '');
  const isDeleting = typed.length < current.length;
  return rules.isHijriDate && !isDeleting ? formatHijriDate(typed) : typed;
}
