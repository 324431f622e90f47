/*
 * Builds the tag's styles from the theme's tokens. Those that depend on variant, state and
 * selection are generated in loops and named by `getTagStyleKey`, which the component also uses to
 * look them up, so both sides agree on the names. Layout and the count badge have fixed styles,
 * merged into the same object.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { getIconSizeStyle } from '../Icon/getIconSizeStyle';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import type { BaseTokens } from '../tokens/types';
import { getTagStyleKey, type TagStyleKey } from './tagStyleKey';

/**
 * Three entries for each key: the container under the key itself, and the colours of text and icon
 * under the key with a suffix.
 */
type StateStyles = Record<TagStyleKey, ViewStyle> &
  Record<`${TagStyleKey}${'Text' | 'Icon'}`, TextStyle>;

const VARIANTS = ['filled', 'outlined'] as const;
/**
 * Must list each `TagState`, since a state that is missing here would have no styles.
 */
const STATES = ['default', 'pressed', 'disabled'] as const;

/**
 * Generates 2 variants × 3 states × 2 selections = 12 keys, thus 36 styles.
 */
function getStateStyles({ colors }: BaseTokens): StateStyles {
  const styles: Record<string, object> = {};
  for (const variant of VARIANTS) {
    const { bg, border, middle, leading } = colors.comp.tag[variant];
    for (const state of STATES) {
      for (const selected of [false, true]) {
        // The tokens name their colours without the variant: `pressedSelected` is read from the
        // `filled` tokens and stored as `filledPressedSelected`.
        const color = selected ? (`${state}Selected` as const) : state;
        const key = getTagStyleKey(variant, state, selected);
        styles[key] = { backgroundColor: bg[color], borderColor: border[color] };
        styles[`${key}Text`] = { color: middle.text[color] };
        styles[`${key}Icon`] = { color: leading.icon[color] };
      }
    }
  }
  // The cast is needed because the keys are built at run time. The compiler therefore can't notice
  // a missing one.
  return StyleSheet.create(styles) as StateStyles;
}

function getTagThemedStyles(tokens: BaseTokens) {
  // `tag` keeps what is left after `middle` and `leading`: the measures of the container.
  const { middle, leading, ...tag } = tokens.dimensions.comp.tag;
  const { bg, border } = tokens.colors.comp.tag.middle.count;
  const row = { flexDirection: 'row', alignItems: 'center' } as const;
  return {
    ...getStateStyles(tokens),
    ...StyleSheet.create({
      container: {
        ...row,
        alignSelf: 'flex-start',
        height: tag.height,
        borderRadius: tag.borderRadius,
        borderWidth: tag.borderWidth,
        borderStyle: tag.strokeStyle,
        paddingHorizontal: tag.spacingH,
        gap: tag.gap,
      },
      middle: { ...row, flexShrink: 1, gap: middle.gap, paddingHorizontal: middle.spacingH },
      leadingIcon: getIconSizeStyle(leading.iconSize),
      countContainer: {
        minHeight: middle.count.height,
        minWidth: middle.count.widthMin,
        borderRadius: middle.count.borderRadius,
        borderWidth: middle.count.borderWidth,
        borderStyle: middle.count.strokeStyle,
        paddingHorizontal: middle.count.spacingH,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: bg.default,
        borderColor: border.default,
      },
      countText: { color: border.text.default },
      countContainerDisabled: { backgroundColor: bg.disabled, borderColor: border.disabled },
    }),
  };
}

export const useTagThemedStyles = () => useBaseThemedStyles('Tag', getTagThemedStyles);
