import { type ReactNode, use } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Decision } from '@/data/requests/decisions';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Separator } from '@/design-system/Separator/Separator';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { DecisionContext } from './DecidedCell';

type Props = {
  children: ReactNode;
  /** Makes the outcome as high as the buttons that it replaces, with the same line above it. */
  isLined?: boolean;
};

export const DECISION_WORDS = {
  approved: { text: 'status.approved', icon: IconEnum.Check, appearance: 'stateSuccess' },
  rejected: { text: 'status.rejected', icon: IconEnum.Xmark, appearance: 'stateDanger' },
  returned: {
    text: 'status.returned_for_correction',
    icon: IconEnum.ClockRotateLeft,
    appearance: 'stateWarning',
  },
  cancelled: { text: 'status.cancelled', icon: IconEnum.Xmark, appearance: 'tertiary' },
  expired: { text: 'status.expired', icon: IconEnum.ClockRotateLeft, appearance: 'stateWarning' },
  removed: { text: 'label.replaced', icon: IconEnum.LinkSlash, appearance: 'tertiary' },
} as const satisfies Record<Decision, object>;

const { gap8, mt8, rowFullCenter } = layoutSharedStyles;

/** Shows `children`, the buttons below a card, until a decision is made, and then its outcome. */
export function DecisionFoot({ children, isLined = true }: Props) {
  const { t } = useTranslation();
  const decision = use(DecisionContext);
  if (!decision) return children;
  const { text, icon, appearance } = DECISION_WORDS[decision];
  return (
    // Not in a frame of its own: like those of the buttons, line and outcome have the card's gap.
    <>
      {isLined ? <Separator style={mt8} /> : null}
      {/* A press at the place of the buttons must not open the card. */}
      <Pressable accessible={false} tabIndex={-1} style={isLined && mt8}>
        <View
          accessibilityLiveRegion="polite"
          style={[rowFullCenter, gap8, isLined ? styles.lined : styles.bare]}
        >
          <Icon icon={icon} size={4} appearance={appearance} />
          <Typography variant="labelMedium" appearance={appearance}>
            {t(text)}
          </Typography>
        </View>
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({ lined: { minHeight: 40 }, bare: { minHeight: 44 } });
