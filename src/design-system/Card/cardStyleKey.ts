type State = 'interactive' | 'interactiveSelected';
export type CardStyleKey = 'Disabled' | State | `${State}${'Pressed' | 'Disabled'}`;

/**
 * The key of the styles for a card's state. A card that can't be pressed has no styles for
 * `selected` and `pressed`.
 */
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
