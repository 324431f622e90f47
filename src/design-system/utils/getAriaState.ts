import type { AccessibilityState } from 'react-native';

/** The ARIA attribute for `selected`, by role: `aria-selected` isn't valid on a button. */
const CHOSEN: Readonly<Record<string, string>> = { button: 'aria-pressed', tab: 'aria-selected' };

/** ARIA attributes for the browser, which ignores `accessibilityState`. Components set both. */
export const getAriaState = (state: AccessibilityState | undefined, role = 'button') => ({
  'aria-busy': state?.busy,
  'aria-checked': state?.checked,
  'aria-disabled': state?.disabled,
  'aria-expanded': state?.expanded,
  ...(role in CHOSEN && { [CHOSEN[role] as string]: state?.selected }),
});
