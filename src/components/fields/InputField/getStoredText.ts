import { formatHijriDate } from '../CustomTextInput/hijriDate';

type Rules = {
  removeSpaces?: boolean;
  isHijriDate?: boolean;
  /** Signs that never enter the text. */
  without?: RegExp;
};

/** What a form keeps of the text that was typed over the `current` one. */
export function getStoredText(typed: string, current: string, rules: Rules): string {
  if (rules.removeSpaces) return typed.trim();
  if (rules.without) return typed.replace(rules.without, '');
  const isDeleting = typed.length < current.length;
  return rules.isHijriDate && !isDeleting ? formatHijriDate(typed) : typed;
}
