/*
 * Turns the theme's tokens into the styles of the horizontal tab bar: track, indicator, items,
 * icons, the overflow trigger and the list, which takes its background from the card colours. A
 * second hook makes a style for one colour given by the caller, and yields null when that colour
 * is missing or empty.
 */
import { StyleSheet } from 'react-native';
import { getIconSizeStyle } from '../Icon/getIconSizeStyle';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import { useCachedStyles } from '../styles/useCachedStyles';

export const useTabBarThemedStyles = () =>
  useBaseThemedStyles('DS-Tabs', ({ colors, dimensions }) => {
    const { widthMin, gap, content, indicator, track, overflow } = dimensions.comp.tabs.horizontal;
    // The trigger's colours; its sizes come from `overflow.trigger` in the dimensions above.
    const { trigger } = colors.comp.tabs.overflow;
    // The item's bottom margin is a sum: with a gap of 4 and an indicator 2 high it is 6.
    return StyleSheet.create({
      track: { borderBottomWidth: track.height, borderColor: colors.comp.tabs.track.bg },
      indicator: {
        height: indicator.height,
        borderRadius: indicator.borderRadius,
        backgroundColor: colors.comp.tabs.indicator.bg.selected,
      },
      item: {
        gap: content.gap,
        minHeight: content.heighthMin,
        minWidth: widthMin,
        paddingVertical: content.spacingV,
        paddingHorizontal: content.spacingH,
        // Space for the indicator.
        marginBottom: gap + indicator.height,
      },
      icon: getIconSizeStyle(content.iconSize),
      trigger: {
        width: overflow.trigger.widthMin,
        borderWidth: overflow.trigger.borderWidth,
        backgroundColor: trigger.bg,
        borderColor: trigger.border,
      },
      triggerIcon: { ...getIconSizeStyle(overflow.trigger.iconSize), color: trigger.icon },
      list: { backgroundColor: colors.comp.card.default.bg.default },
    });
  });

/** A cached style for a colour that is known only at render. */
export const useCachedColorStyles = (color?: string | null) =>
  useCachedStyles(`DS-Color-${color || 'null'}`, () =>
    color ? StyleSheet.create({ color: { color } }) : null,
  );
