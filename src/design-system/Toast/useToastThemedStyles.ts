/*
 * Builds the toast's styles from the design tokens and serves them through a hook. One part is
 * generated by looping over the appearances, which gives a box style and several text styles for
 * each; the other part is the fixed layout that they share. Both end up in one flat object, so a
 * style that depends on the appearance is found by composing its key.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { getShadowFromTokens } from '../styles/getShadowFromTokens';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import type { BaseTokens } from '../tokens/types';
import { capitalize } from '../utils/values';

export type ToastAppearance = 'info' | 'warning' | 'danger' | 'success';

/**
 * Runtime twin of `ToastAppearance`, since a type cannot be looped over. Extend both together: the
 * cast in `getAppearanceStyles` would hide a missing entry from the compiler.
 */
const APPEARANCES = ['info', 'warning', 'danger', 'success'] as const;

type PartStyles = Record<
  `${'leadingIcon' | 'title' | 'description'}${Capitalize<ToastAppearance>}`,
  TextStyle
>;

function getAppearanceStyles({ colors, dimensions }: BaseTokens) {
  // `middleText` takes the same size as its minimum height, which keeps icon and text level.
  const { iconSize } = dimensions.comp.toast.leading;
  const { bg, border, icon, text } = colors.sys;
  // For `info` this yields `info`, `leadingIconInfo`, `titleInfo` and `descriptionInfo`, with the
  // background read from `infoMidEmphasize`.
  const entries = APPEARANCES.flatMap((appearance): [string, object][] => {
    const name = capitalize(appearance);
    return [
      [
        appearance,
        {
          backgroundColor: bg.state[`${appearance}MidEmphasize`],
          borderColor: border.state[appearance],
        },
      ],
      [
        `leadingIcon${name}`,
        { color: icon.state[appearance], fontSize: iconSize, lineHeight: iconSize },
      ],
      [`title${name}`, { color: text.primary }],
      [`description${name}`, { color: text.primary }],
    ];
  });
  // `Object.fromEntries` forgets the exact keys. The cast restores them unchecked, so a renamed
  // prefix must also change in `PartStyles`.
  return StyleSheet.create(Object.fromEntries(entries)) as PartStyles &
    Record<ToastAppearance, ViewStyle>;
}

function getToastThemedStyles(tokens: BaseTokens) {
  const { toast } = tokens.dimensions.comp;
  const { margin } = tokens.dimensions.sys.grid.xs;
  return {
    ...getAppearanceStyles(tokens),
    ...StyleSheet.create({
      // Otherwise dragging with the mouse would select the text instead of swiping the toast.
      defaultPressable: { marginHorizontal: margin, alignItems: 'stretch', userSelect: 'none' },
      container: {
        width: '100%',
        minHeight: toast.heightMin,
        borderWidth: toast.borderWidth,
        borderRadius: toast.borderRadius,
        borderStyle: toast.strokeStyle,
        paddingHorizontal: toast.spacingH,
        paddingVertical: toast.spacingV,
        gap: toast.gap,
        flexDirection: 'row',
        alignItems: 'flex-start',
        ...getShadowFromTokens(tokens.shadows.sys.shadow.sm),
      },
      middle: { flex: 1, gap: toast.middle.gap },
      // Centres a single line on the icon. A longer text starts at the top of the icon.
      middleText: {
        gap: toast.middle.textGap,
        minHeight: toast.leading.iconSize,
        justifyContent: 'center',
      },
      middleActions: {
        flexDirection: 'row',
        flexWrap: 'wrap',
        gap: toast.middle.actionsGap,
        alignSelf: 'flex-end',
      },
      pressable: { flex: 1 },
    }),
  };
}

export const useToastThemedStyles = () => useBaseThemedStyles('Toasts', getToastThemedStyles);
