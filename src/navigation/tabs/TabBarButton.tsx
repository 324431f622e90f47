/*
 * Draws one button of the tab bar, an icon above a label of one line. It keeps no state: the bar
 * says whether it is selected and what a press does.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { IS_NARROW_SCREEN } from '@/design-system/layout/screenSize';
import {
  TAB_BAR_BUTTON_GAP,
  TAB_BAR_BUTTON_ICON_SIZE,
  TAB_BAR_BUTTON_PADDING_VERTICAL,
  TAB_BAR_BUTTON_TEXT_VARIANT,
} from '@/design-system/layout/tabBarLayout';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { Typography } from '@/design-system/Typography/Typography';

type Props = { icon: string; label: string; isSelected: boolean; onPress: () => void };

export function TabBarButton({ icon, label, isSelected, onPress }: Props) {
  // On a narrow screen the buttons give up width so that the row still fits: five need at least 5
  // × 44 = 220 instead of 5 × 56 = 280. `flexShrink` lets a long label be cut off rather than push
  // its neighbours away.
  const { themedStyles } = useBaseThemedStyles('TabBarButton', ({ colors }) =>
    StyleSheet.create({
      button: {
        flexShrink: 1,
        minWidth: IS_NARROW_SCREEN ? 44 : 56,
        alignItems: 'center',
        gap: TAB_BAR_BUTTON_GAP,
        paddingVertical: TAB_BAR_BUTTON_PADDING_VERTICAL,
        paddingHorizontal: IS_NARROW_SCREEN ? 6 : 8,
        borderRadius: 16,
        overflow: 'hidden',
      },
      selected: { backgroundColor: colors.sys.bg.accent },
      pressed: { opacity: 0.6 },
    }),
  );
  // Icon and label change together with the accent background of `selected`, or they would be
  // drawn in the wrong colour for it.
  const appearance = isSelected ? 'onAccent' : 'primary';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ selected: isSelected }}
      aria-current={isSelected && 'page'}
      onPress={onPress}
      style={({ pressed }) => [
        themedStyles.button,
        isSelected && themedStyles.selected,
        pressed && themedStyles.pressed,
      ]}
    >
      <Icon icon={icon} size={TAB_BAR_BUTTON_ICON_SIZE} appearance={appearance} />
      <Typography
        variant={TAB_BAR_BUTTON_TEXT_VARIANT}
        appearance={appearance}
        align="center"
        numberOfLines={1}
      >
        {label}
      </Typography>
    </Pressable>
  );
}
