/*
 * Builds the card's style sheet from the theme tokens. The colour entries are named exactly like
 * the results of `getCardStyleKey`, so `Card` can use such a key as an index. The entries that
 * start with `baseSelected_` add the shadows of selected cards to those colours.
 */
import { StyleSheet } from 'react-native';
import { getShadowFromTokens } from '../styles/getShadowFromTokens';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import type { BaseTokens } from '../tokens/types';

type InteractiveState = 'default' | 'pressed' | 'disabled';

function getCardStyles({ colors, dimensions, shadows }: BaseTokens) {
  const sizes = dimensions.comp.card;
  // `default` is a reserved word and can't be a variable name, hence `plain`.
  const { default: plain, interactive } = colors.comp.card;
  const shadow = shadows.comp.card.interactive;
  const getPlain = (state: 'default' | 'disabled') => ({
    backgroundColor: plain.bg[state],
    borderColor: plain.border[state],
  });
  // The tokens name the state first, as in 'pressedSelected', and the style keys name it last, as
  // in 'interactiveSelectedPressed'. The calls below map one to the other.
  const getInteractive = (state: InteractiveState | `${InteractiveState}Selected`) => ({
    backgroundColor: interactive.bg[state],
    borderColor: interactive.border[state],
  });
  // The empty `boxShadow` in `base` gives cards without a selection an explicit value, from which
  // the shadow transition in `Card` can start and to which it can return.
  return StyleSheet.create({
    base: {
      borderWidth: sizes.borderWidth,
      borderRadius: sizes.borderRadius,
      borderStyle: sizes.strokeStyle,
      boxShadow: [],
      ...getPlain('default'),
    },
    content: { gap: sizes.gap, padding: sizes.spacing },
    overlay: { borderRadius: sizes.borderRadius },
    grayScaled: { filter: 'grayscale(1)' },
    Disabled: getPlain('disabled'),
    interactive: getInteractive('default'),
    interactivePressed: getInteractive('pressed'),
    interactiveDisabled: getInteractive('disabled'),
    interactiveSelected: getInteractive('defaultSelected'),
    interactiveSelectedPressed: getInteractive('pressedSelected'),
    interactiveSelectedDisabled: getInteractive('disabledSelected'),
    baseSelected_interactiveSelected: getShadowFromTokens(shadow.defaultSelected),
    baseSelected_interactiveSelectedPressed: getShadowFromTokens(shadow.pressedSelected),
    baseSelected_interactiveSelectedDisabled: getShadowFromTokens(shadow.disabledSelected),
  });
}

export const useCardStyleSheet = () => useBaseThemedStyles('DS-Card', getCardStyles);
