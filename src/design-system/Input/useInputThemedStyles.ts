/*
 * Builds one flat table of input styles from the tokens. Names are put together from a part, a
 * size or colour key, and a state, and `Input` forms the same names to look them up. A change to a
 * name here therefore needs the same change there.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { getIconSizeStyle } from '../Icon/getIconSizeStyle';
import { getShadowFromTokens } from '../styles/getShadowFromTokens';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import type { BaseTokens } from '../tokens/types';

type Entry = [name: string, style: TextStyle];

/**
 * Makes the boxes for each size and variant, and the clear icon. Boxes have a minimum height, so a
 * multi-line field can grow. Border widths are set here, but the border colours come from the
 * colour entries.
 */
function getSizeEntries({ dimensions }: BaseTokens): Entry[] {
  return Object.entries(dimensions.comp.input).flatMap(([size, sizes]): Entry[] => {
    const box: TextStyle = {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: sizes.height,
      paddingHorizontal: sizes.spacingH,
      paddingVertical: sizes.spacingV,
    };
    const borderStyle = sizes.strokeStyle;
    const { iconSize, spacingHLeading, spacingV } = sizes.clearAll;
    return [
      [
        `box-${size}-outlined`,
        {
          ...box,
          borderRadius: sizes.borderRadiusOutlined,
          borderWidth: sizes.borderWidthOutlined,
          borderStyle,
        },
      ],
      [`box-${size}-borderless`, { ...box, borderRadius: sizes.borderRadiusBorderless }],
      [
        `box-${size}-underlined`,
        {
          ...box,
          borderRadius: sizes.borderRadiusUnderlined,
          borderBottomWidth: sizes.borderWidthUnderlined,
          borderStyle,
        },
      ],
      [
        `clear-${size}`,
        {
          ...getIconSizeStyle(iconSize),
          marginStart: spacingHLeading,
          marginVertical: spacingV,
        },
      ],
    ];
  });
}

/**
 * Makes an entry for each state of each colour record, for example `bg-outlined-focused`. Some
 * records have no border or clear icon, so those parts are checked first. `Input` then finds no
 * style under such a name and gets `undefined`, which React Native ignores.
 */
function getColorEntries({ colors }: BaseTokens): Entry[] {
  return Object.entries(colors.comp.input).flatMap(([key, record]) => {
    const list = (part: string, states: object, toStyle: (color: string) => TextStyle) =>
      Object.entries(states).map(
        ([state, color]): Entry => [`${part}-${key}-${state}`, toStyle(color)],
      );
    return [
      ...list('bg', record.bg, (backgroundColor) => ({ backgroundColor })),
      ...list('text', record.text, (color) => ({ color })),
      ...('border' in record
        ? list('border', record.border, (borderColor) => ({ borderColor }))
        : []),
      ...('clearAll' in record ? list('clear', record.clearAll.icon, (color) => ({ color })) : []),
    ];
  });
}

/**
 * Only the focused shadow of the outlined variant is read, which matches the single case where
 * `Input` applies one.
 */
const getShadowEntries = ({ shadows }: BaseTokens): Entry[] =>
  Object.entries(shadows.comp.input.outlined).map(([appearance, { focused }]) => [
    `shadow-${appearance}`,
    getShadowFromTokens(focused),
  ]);

/**
 * The prefixes keep the three groups apart, since a repeated name would silently replace the
 * earlier entry. The `Partial` type reminds callers that a name may have no style.
 */
const getInputStyles = (tokens: BaseTokens): Partial<Record<string, TextStyle>> =>
  StyleSheet.create(
    Object.fromEntries([
      ...getSizeEntries(tokens),
      ...getColorEntries(tokens),
      ...getShadowEntries(tokens),
    ]),
  );

export const useInputThemedStyles = () => useBaseThemedStyles('DS-Input', getInputStyles);
