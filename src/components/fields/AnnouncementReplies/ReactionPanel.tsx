import { type ReactNode, useState } from 'react';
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
  onChoose: (type: ReactionType) => void;
  onClose: () => void;
  renderIcon?: (reaction: Reaction) => ReactNode;
};

const drawIcon = ({ icon }: Reaction) => <Icon icon={icon} size={4} />;

const HEIGHT = 56;
const GAP = 8;

/** The reactions to choose from, above the button that opens them. */
export function ReactionPanel({ buttonTop, onChoose, onClose, renderIcon = drawIcon }: Props) {
  const { t } = useTranslation();
  const [openedAt] = useState(Date.now);
  const pressOutside = () => {
    if (Date.now() - openedAt > DOUBLE_PRESS) onClose();
  };
  useBackHandler(() => {
    onClose();
    return true;
  });
  useScreenLeave(onClose, true);
  return (
    <Modal transparent visible animationType="fade" statusBarTranslucent onRequestClose={onClose}>
      <Pressable tabIndex={-1} style={StyleSheet.absoluteFill} onPress={pressOutside} />
      <View style={[styles.panel, { top: Math.max(GAP, buttonTop - HEIGHT - GAP) }]}>
        {REACTIONS.map((reaction) => (
          <Pressable
            key={reaction.type}
            accessibilityRole="button"
            accessibilityLabel={t(reaction.label)}
            onPress={() => onChoose(reaction.type)}
            style={({ pressed }) => [styles.reaction, pressed && styles.pressed]}
          >
            {renderIcon(reaction)}
          </Pressable>
        ))}
      </View>
    </Modal>
  );
}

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
