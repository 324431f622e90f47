/*
 * Shows an icon and a short text for a punch action, on a coloured area with the height and corner
 * radius of a medium button.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PunchAction } from '@/data/punch/awaitedPunch';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * `satisfies` makes the compiler demand a text for each action. The end of a break is confirmed by
 * the state it leads to, working.
 */
const TEXTS = {
  punch_in: 'label.punched_in',
  punch_out: 'label.punched_out',
  break_start: 'label.on_break',
  break_end: 'label.working',
  record: 'Communication.Punch_recorded',
} as const satisfies Record<PunchAction, string>;

type Props = { press: PunchAction; style: StyleProp<ViewStyle> };

/** Confirms a punch in place of the button that was pressed, in the same size. */
export function CountedPunch({ press, style }: Props) {
  const { t } = useTranslation();
  const { themedStyles } = useBaseThemedStyles('CountedPunch', ({ colors, dimensions }) => {
    // Taken from the theme's button, so that nothing below moves when a button is swapped for
    // this.
    const { height, borderRadius } = dimensions.comp.btn.m;
    const backgroundColor = colors.sys.bg.state.successMidEmphasize;
    return StyleSheet.create({ place: { height, borderRadius, backgroundColor } });
  });
  // The live region lets Android's screen reader announce the text without interrupting. The
  // caller's style comes last and wins.
  return (
    <View
      accessibilityLiveRegion="polite"
      style={[layoutSharedStyles.rowFullCenter, layoutSharedStyles.gap8, themedStyles.place, style]}
    >
      <Icon icon={IconEnum.CircleCheckSolid} size={5} appearance="stateSuccess" />
      <Typography variant="labelMedium">{t(TEXTS[press])}</Typography>
    </View>
  );
}
