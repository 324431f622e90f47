/*
 * Shows a row of reactions in a transparent modal, just above the button whose position it is
 * given. A choice or a press outside first hides the row and leaves the modal in place as a cover;
 * a timer then calls `onClose`. The back handler, the modal's own close request and leaving the
 * screen call `onClose` without that delay.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { useScreenLeave } from '@/core/navigation/useScreenLeave';
import type { ReactionType } from '@/data/announcements/announcementEnums';
import { Icon } from '@/design-system/Icon/Icon';
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import { DOUBLE_PRESS } from '@/utils/doublePress';
import { useBackHandler } from '../../sheets/useBackHandler';
import { REACTIONS, type Reaction } from './reactions';

type Props = {
  /** Distance of the button from the top of the window. */
  buttonTop: number;
  /** An earlier choice is still being sent. Until then there is nothing to choose. */
  isBusy: boolean;
  onChoose: (type: ReactionType) => void;
  onClose: () => void;
  renderIcon?: (reaction: Reaction) => ReactNode;
};

const drawIcon = ({ icon }: Reaction) => <Icon icon={icon} size={4} />;

/**
 * Both numbers also place the panel: with the button at 300 its top is 300 - 56 - 8 = 236. With
 * the button at 50 the result would be -14, so the panel stays at 8, inside the window.
 */
const HEIGHT = 56;
const GAP = 8;

/** The reactions to choose from, above the button that opens them. */
export function ReactionPanel(props: Props) {
  const { buttonTop, isBusy, onChoose, onClose, renderIcon = drawIcon } = props;
  const { t } = useTranslation();
  // `Date.now` is passed uncalled, so React calls it once on mount and the time stays the same in
  // later renders.
  const [openedAt] = useState(Date.now);
  // Covers the screen for a moment after closing: the second press of a double press would
  // otherwise hit what lies below the panel.
  const [isCovering, setIsCovering] = useState(false);
  // Reads the latest `onClose` without being a dependency of the effect, so a new function from
  // the parent doesn't restart the timer.
  const remove = useEffectEvent(onClose);
  useEffect(() => {
    if (!isCovering) return undefined;
    const timer = setTimeout(() => remove(), DOUBLE_PRESS);
    // If the panel is unmounted earlier, for example by the back handler, the timer must not call
    // `onClose` again.
    return () => clearTimeout(timer);
  }, [isCovering]);
  // Ignores presses that come too soon after opening, since they may be the second half of a
  // double press on the button that opened the panel.
  const pressOutside = () => {
    if (Date.now() - openedAt > DOUBLE_PRESS) setIsCovering(true);
  };
  const choose = (type: ReactionType) => {
    // The panel stays open here, so the user can choose again once the earlier choice has been
    // sent.
    if (isBusy) return;
    setIsCovering(true);
    onChoose(type);
  };
  useBackHandler(() => {
    onClose();
    return true;
  });
  useScreenLeave(onClose, true);
  return (
    <Modal transparent visible animationType="fade" statusBarTranslucent onRequestClose={onClose}>
      <Pressable tabIndex={-1} style={StyleSheet.absoluteFill} onPress={pressOutside} />
      {isCovering ? null : (
        <View style={[styles.panel, { top: Math.max(GAP, buttonTop - HEIGHT - GAP) }]}>
          {REACTIONS.map((reaction) => (
            <Pressable
              key={reaction.type}
              accessibilityRole="button"
              accessibilityLabel={t(reaction.label)}
              onPress={() => choose(reaction.type)}
              style={({ pressed }) => [styles.reaction, pressed && styles.pressed]}
            >
              {renderIcon(reaction)}
            </Pressable>
          ))}
        </View>
      )}
    </Modal>
  );
}

/**
 * The height of the panel is the 40 of a reaction plus a padding of 8 above and below, 56 in all.
 * Change these together.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignSelf: 'center',
    gap: GAP,
    height: HEIGHT,
    padding: GAP,
    borderRadius: 12,
    backgroundColor: appColors.WHITE,
    boxShadow: '0px 8px 24px rgba(16, 24, 40, 0.2)',
  },
  reaction: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 1,
    borderColor: appColors.borderLightest,
  },
  pressed: { backgroundColor: appColors.PRIMARY50 },
});
