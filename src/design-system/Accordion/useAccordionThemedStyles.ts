/*
 * Turns the design tokens into the accordion's style sheet, a flat object whose keys are joined
 * from size, variant, part and state, such as `mHeaderIcon` or `headerBgPressed`. The styles that
 * depend on size and the header colors are generated in loops, and the rest is written out.
 * Components build the same keys to look the styles up, so a change to a key has to be made on
 * both sides.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { getIconSizeStyle } from '../Icon/getIconSizeStyle';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import type { BaseTokens } from '../tokens/types';
import { capitalize } from '../utils/values';
import { ACCORDION_SIZE_LIST, type AccordionSize, type AccordionVariant } from './accordionOptions';

type HeaderPart = 'TriggerIcon' | 'TextTitle' | 'TextDescription' | 'Bg';
type HeaderState = '' | 'Pressed' | 'Disabled';

/**
 * The generated keys reach this type through a cast, so the compiler doesn't notice when a loop
 * fails to create one. The lookup then gives undefined and the style is simply absent.
 */
export type AccordionStyles = Record<
  | `${AccordionSize}${'Content' | 'HeaderContainer' | 'HeaderContent'}`
  | `${AccordionVariant}${'Root' | 'Item'}`
  | 'content',
  ViewStyle
> &
  Record<
    `${AccordionSize}HeaderIcon` | `header${HeaderPart}${HeaderState}` | 'contentText',
    TextStyle
  >;

/**
 * `TextStyle` includes the fields of `ViewStyle`, so one entry type serves views, texts and icons.
 */
type Entry = [name: string, style: TextStyle];

function getSizeEntries({ dimensions }: BaseTokens): Entry[] {
  return ACCORDION_SIZE_LIST.flatMap((size): Entry[] => {
    const { header, content } = dimensions.comp.accordion.item[size];
    return [
      [
        `${size}Content`,
        { paddingHorizontal: content.spacingH, paddingVertical: content.spacingV },
      ],
      [
        `${size}HeaderContainer`,
        {
          paddingHorizontal: header.spacingH,
          paddingVertical: header.spacingV,
          gap: header.gap,
        },
      ],
      [`${size}HeaderContent`, { gap: header.textGap }],
      [`${size}HeaderIcon`, getIconSizeStyle(header.triggerIconSize)],
    ];
  });
}

/**
 * The names come from the color tokens: the key `bg` gives `headerBg`, `headerBgPressed` and
 * `headerBgDisabled`. A token key therefore has to match a `HeaderPart` once its first letter is a
 * capital.
 */
function getHeaderEntries({ colors }: BaseTokens): Entry[] {
  return Object.entries(colors.comp.accordion.item.header).flatMap(([key, states]): Entry[] => {
    const name = `header${capitalize(key)}`;
    // `bg` colors a surface. The other keys color a text or an icon, which both take `color`.
    const toStyle = (color: string) => (key === 'bg' ? { backgroundColor: color } : { color });
    return [
      [name, toStyle(states.default)],
      [`${name}Pressed`, toStyle(states.pressed)],
      [`${name}Disabled`, toStyle(states.disabled)],
    ];
  });
}

function getAccordionStyles(tokens: BaseTokens): AccordionStyles {
  const { outlined, borderless, item } = tokens.dimensions.comp.accordion;
  const colors = tokens.colors.comp.accordion;
  // Shared by the items of both variants, which differ only in the width of the bottom line.
  const itemLine = {
    gap: item.gap,
    borderStyle: item.strokeStyle,
    borderColor: colors.item.border,
  };
  // The written-out styles come after the generated ones and would win if a name occurred in both.
  return StyleSheet.create({
    ...(Object.fromEntries([
      ...getSizeEntries(tokens),
      ...getHeaderEntries(tokens),
    ]) as AccordionStyles),
    outlinedRoot: {
      borderRadius: outlined.borderRadius,
      borderWidth: outlined.borderWidth,
      borderStyle: outlined.strokeStyle,
      borderColor: colors.outlined.border,
      backgroundColor: colors.outlined.bg,
      gap: outlined.gap,
    },
    borderlessRoot: {
      borderRadius: borderless.borderRadius,
      borderWidth: borderless.borderWidth,
      backgroundColor: colors.borderless.bg,
      gap: borderless.gap,
    },
    outlinedItem: { ...itemLine, borderBottomWidth: item.outlined.borderWidth },
    borderlessItem: { ...itemLine, borderBottomWidth: item.borderless.borderWidth },
    content: { backgroundColor: colors.item.content.bg },
    contentText: { color: colors.item.content.text },
  });
}

export const useAccordionThemedStyles = () =>
  useBaseThemedStyles('DS-Accordion', getAccordionStyles);
