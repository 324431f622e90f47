type State = 'interactive' | 'interactiveSelected';
export type CardStyleKey = 'Disabled' | State | `${State}${'Pressed' | 'Disabled'}`;

/** Which colours a card wears; none beyond the plain ones for a card that takes no presses. */
export function getCardStyleKey(
  interactive?: boolean,
  selected?: boolean,
  pressed?: boolean,
  disabled?: boolean,
): CardStyleKey | undefined {
  if (!interactive) return disabled ? 'Disabled' : undefined;
  const stem = selected ? 'interactiveSelected' : 'interactive';
  if (pressed) return `${stem}Pressed`;
  return disabled ? `${stem}Disabled` : stem;
}
