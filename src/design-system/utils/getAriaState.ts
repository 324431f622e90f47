import type { AccessibilityState } from 'react-native';

/** Being chosen, in the words of a role: browsers keep "selected" from readers of a button. */
const CHOSEN: Readonly<Record<string, string>> = { button: 'aria-pressed', tab: 'aria-selected' };

/** Phones read `accessibilityState`, browsers only these. Components set both. */
export const getAriaState = (state: AccessibilityState | undefined, role = 'button') => ({
  'aria-busy': state?.busy,
  'aria-checked': state?.checked,
  'aria-disabled': state?.disabled,
  'aria-expanded': state?.expanded,
  ...(role in CHOSEN && { [CHOSEN[role] as string]: state?.selected }),
});
