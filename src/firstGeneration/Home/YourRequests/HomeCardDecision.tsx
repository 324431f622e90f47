/*
 * Shows the approve and reject buttons of a team request and, later, the outcome in the same
 * place. The parent reports a running request through two flags, whereas the final decision
 * arrives through DecisionContext. From these, each button derives whether it is idle, chosen or
 * the other one, and its width, border and colors follow with a transition.
 */
import { use } from 'react';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';
import { DecisionContext } from '@/components/lists/Decisions/DecidedCell';
import { DecisionFoot } from '@/components/lists/Decisions/DecisionFoot';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { normalize } from '@/design-system/text/normalize';
import { useTranslation } from '@/i18n/useTranslation';
import { motion } from '@/platform/motion';

type Props = {
  isApproving: boolean;
  isRejecting: boolean;
  onApprove: () => void;
  onReject: () => void;
};

/**
 * The chosen width is two idle widths plus 8 before scaling: 2 × 120 + 8 = 248. The button that
 * wasn't chosen shrinks to 0 and so makes room for it.
 */
const WIDTH = { idle: normalize(120), chosen: normalize(248), other: 0 };
/**
 * Names the three properties that change with a decision. A further animated style has to be added
 * here as well.
 */
const growing = motion.getTransition(['width', 'backgroundColor', 'borderWidth'], 800);

/**
 * The buttons to approve or reject a pending request. After the decision, the pressed one grows to
 * the full width and shows the outcome.
 */
export function HomeCardDecision({ isApproving, isRejecting, onApprove, onReject }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const { textMedium14White } = TextStyles(theme);
  const decision = use(DecisionContext);
  // Somebody else has decided, or the request was withdrawn.
  if (decision && decision !== 'approved' && decision !== 'rejected') {
    return <DecisionFoot isLined={false}>{null}</DecisionFoot>;
  }
  // Blocks both buttons while either decision is being sent, so that the opposite one can't be
  // started meanwhile.
  const isBusy = isApproving || isRejecting;
  // The test ids double as React keys and stay the same after the decision. The buttons therefore
  // remain mounted and can animate from their old width.
  const buttons = [
    {
      testID: 'reject-button',
      icon: IconEnum.CircleXmark,
      label: t(decision ? 'label.rejected' : 'label.reject_task'),
      color: theme.Error700,
      border: appColors.UtilityError200,
      isChosen: decision === 'rejected',
      isSending: isRejecting,
      onPress: onReject,
    },
    {
      testID: 'approve-button',
      icon: IconEnum.CircleCheck,
      label: t(decision ? 'label.approved' : 'label.approve'),
      color: theme.Brand500,
      border: theme.Brand100,
      isChosen: decision === 'approved',
      isSending: isApproving,
      onPress: onApprove,
    },
  ];
  return (
    // A press at the place of the buttons must not open the card.
    <Pressable accessible={false} tabIndex={-1} style={styles.row}>
      {buttons.map(({ testID, icon, label, color, border, isChosen, isSending, onPress }) => {
        // Before a decision, both buttons are neither chosen nor other and have the idle width.
        // After "approved", the approve button is chosen, and the reject button becomes the other
        // one: no width, no border and hidden from screen readers.
        const isOther = decision !== undefined && !isChosen;
        // A chosen button is filled with its own color, so its icon and label have to turn white
        // to remain visible.
        const ink = { color: isChosen ? appColors.WHITE : color };
        return (
          <motion.Pressable
            key={testID}
            testID={testID}
            role="button"
            aria-label={label}
            aria-busy={isSending}
            aria-hidden={isOther}
            disabled={isBusy || decision !== undefined}
            onPress={onPress}
            style={[
              styles.button,
              growing,
              {
                width: isOther ? WIDTH.other : isChosen ? WIDTH.chosen : WIDTH.idle,
                borderWidth: isOther ? 0 : 1,
                borderColor: border,
                backgroundColor: isChosen ? color : appColors.WHITE,
              },
            ]}
          >
            {isSending ? (
              <ActivityIndicator size={14} color={color} />
            ) : (
              <Icon icon={icon} size={4} appearance={null} style={ink} />
            )}
            <CustomText numberOfLines={1} text={label} style={[textMedium14White, ink]} />
          </motion.Pressable>
        );
      })}
    </Pressable>
  );
}

/**
 * The height of 38 equals that of the foot in HomeRequestListCard, so cards with and without
 * buttons line up. Hidden overflow clips the icon and label while a button shrinks to nothing.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 38,
    borderRadius: 8,
    overflow: 'hidden',
  },
});
