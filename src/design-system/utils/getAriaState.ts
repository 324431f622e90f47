import type { AccessibilityState } from 'react-native';

/** Phones read `accessibilityState`, browsers only these. Components set both. */
export const getAriaState = (state: AccessibilityState | undefined) => ({
  'aria-busy': state?.busy,
  'aria-checked': state?.checked,
  'aria-disabled': state?.disabled,
  'aria-expanded': state?.expanded,
  'aria-selected': state?.selected,
});
