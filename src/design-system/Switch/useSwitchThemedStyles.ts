/*
 * Builds the styles of the switch from the theme: a base style with size and default colors for
 * track and thumb, and a style with colors alone for each other state. The switch lays the state's
 * style over the base one, so sizes stay the same while colors change.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import type { BaseTokens } from '../tokens/types';
import { getSwitchProcessedPadding } from './switchGeometry';

/**
 * Maps the ending of a style key to the name of the state in the color tokens. The endings must
 * match those from `getSwitchStyleKeyModifier`.
 */
const STATES = {
  Pressed: 'pressed',
  Disabled: 'disabled',
  Checked: 'defaultSelected',
  CheckedPressed: 'pressedSelected',
  CheckedDisabled: 'disabledSelected',
} as const;

type Part = 'track' | 'thumb';
type SwitchStyles = Record<Part | `${Part}${keyof typeof STATES}`, ViewStyle>;

const getSwitchStyles = ({ dimensions, colors }: BaseTokens): SwitchStyles => {
  const sizes = dimensions.comp.switch;
  const getColors = (part: Part, state: 'default' | (typeof STATES)[keyof typeof STATES]) => ({
    backgroundColor: colors.comp.switch[part].bg[state],
    borderColor: colors.comp.switch[part].border[state],
  });
  // Pairs both parts with the five states, which gives ten entries such as `trackChecked` with the
  // track's `defaultSelected` colors.
  const parts = (['track', 'thumb'] as const).flatMap((part) =>
    Object.entries(STATES).map(([name, state]) => [`${part}${name}`, getColors(part, state)]),
  );
  // The cast claims all keys, although the entries lack `track` and `thumb`; these two follow
  // right below and complete the object.
  return StyleSheet.create<SwitchStyles>({
    ...(Object.fromEntries(parts) as SwitchStyles),
    track: {
      width: sizes.track.width,
      height: sizes.track.height,
      borderWidth: sizes.track.borderWidth,
      borderRadius: sizes.track.borderRadius,
      padding: getSwitchProcessedPadding(sizes),
      ...getColors('track', 'default'),
    },
    thumb: {
      width: sizes.thumb.width,
      height: sizes.thumb.height,
      borderWidth: sizes.thumb.borderWidth,
      borderRadius: sizes.thumb.borderRadius,
      ...getColors('thumb', 'default'),
    },
  });
};

export const useSwitchThemedStyles = () => useBaseThemedStyles('Switch', getSwitchStyles);
