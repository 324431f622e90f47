import type { BaseTokens } from '../tokens/types';

type SwitchDimensions = BaseTokens['dimensions']['comp']['switch'];
type Modifier = '' | 'Pressed' | 'Disabled' | 'Checked' | 'CheckedPressed' | 'CheckedDisabled';

/** Space between the border of the track and the thumb. */
export const getSwitchProcessedPadding = ({ track }: SwitchDimensions): number =>
  Math.max(0, track.spacing - track.borderWidth);

/** Distance that the thumb moves when it is switched. */
export const getSwitchThumbDeltaX = (dimensions: SwitchDimensions): number => {
  const { track, thumb } = dimensions;
  const inset = getSwitchProcessedPadding(dimensions) + track.borderWidth;
  return track.width - thumb.width - 2 * inset;
};

export const getSwitchStyleKeyModifier = (
  checked?: boolean,
  disabled?: boolean,
  pressed?: boolean,
): Modifier => {
  const stem = checked ? 'Checked' : '';
  if (disabled) return `${stem}Disabled`;
  return pressed ? `${stem}Pressed` : stem;
};
