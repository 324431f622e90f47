import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Decision } from '@/data/requests/decisions';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Separator } from '@/design-system/Separator/Separator';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { DecisionContext } from './DecidedCell';

const WORDS = {
  approved: { text: 'status.approved', icon: IconEnum.Check, appearance: 'stateSuccess' },
  rejected: { text: 'status.rejected', icon: IconEnum.Xmark, appearance: 'stateDanger' },
  returned: {
    text: 'status.returned_for_correction',
    icon: IconEnum.ClockRotateLeft,
    appearance: 'stateWarning',
  },
  cancelled: { text: 'status.cancelled', icon: IconEnum.Xmark, appearance: 'tertiary' },
} as const satisfies Record<Decision, object>;

const { gap8, mt8, rowFullCenter } = layoutSharedStyles;

/** Below a card: what was just decided, else what can be. */
export function DecisionFoot({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const decision = use(DecisionContext);
  if (!decision) return children;
  const { text, icon, appearance } = WORDS[decision];
  return (
    <>
      <Separator style={mt8} />
      <View
        accessibilityLiveRegion="polite"
        style={[rowFullCenter, gap8, mt8, styles.asHighAsButtons]}
      >
        <Icon icon={icon} appearance={appearance} />
        <Typography variant="titleSmall" appearance={appearance}>
          {t(text)}
        </Typography>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ asHighAsButtons: { minHeight: 40 } });
