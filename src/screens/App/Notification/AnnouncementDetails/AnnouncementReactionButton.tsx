/*
 * Shows the current reaction on a button and opens a panel for choosing another. The reaction, its
 * busy flags and the choose action come from a shared hook, while this component keeps only the
 * panel's position. A press measures the button, the measured position opens the panel, and
 * closing it clears the position.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReactionPanel } from '@/components/fields/AnnouncementReplies/ReactionPanel';
import {
  type AnnouncementReactionProps,
  useAnnouncementReaction,
} from '@/components/fields/AnnouncementReplies/useAnnouncementReaction';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * The signed-in employee's reaction to an announcement. A press shows all reactions to choose from.
 */
export function AnnouncementReactionButton(props: AnnouncementReactionProps) {
  const { t } = useTranslation();
  // Points at the wrapping view, which is marked as not collapsable: Android may otherwise flatten
  // it away and leave nothing to measure.
  const button = useRef<ComponentRef<typeof View>>(null);
  // Doubles as the open flag: undefined means closed. Compare it with undefined and not by
  // truthiness, since 0 is a valid position.
  const [panelTop, setPanelTop] = useState<number>();
  const { hasReacted, reaction, isBusy, isChanging, choose } = useAnnouncementReaction(props);
  return (
    <View ref={button} collapsable={false}>
      <Button
        variant="secondary"
        iconLeading={reaction?.icon ?? IconEnum.ThumbsUp}
        text={reaction && t(reaction.label)}
        accessibilityLabel={t(reaction?.label ?? 'label.like')}
        loading={isChanging}
        onPress={() => button.current?.measureInWindow((_x, y) => setPanelTop(y))}
        style={hasReacted ? styles.reacted : undefined}
      />
      {panelTop === undefined ? null : (
        <ReactionPanel
          buttonTop={panelTop}
          isBusy={isBusy}
          onChoose={choose}
          onClose={() => setPanelTop(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  reacted: { backgroundColor: appColors.PRIMARY50, borderColor: appColors.PRIMARY50 },
});
