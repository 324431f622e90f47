/*
 * Shows the employee's current reaction on a card button and opens a panel to choose another. The
 * reaction and the request behind it belong to `useAnnouncementReaction`; this component only
 * keeps the position of the open panel. A press measures the button, the measured position mounts
 * the panel, and closing the panel clears the position again.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReactionPanel } from '@/components/fields/AnnouncementReplies/ReactionPanel';
import {
  type AnnouncementReactionProps,
  useAnnouncementReaction,
} from '@/components/fields/AnnouncementReplies/useAnnouncementReaction';
import type { ReactionType } from '@/data/announcements/announcementEnums';
import { smiley } from '@/design-system/images/glyphs/people';
import { confetti, heart, lightbulb, thumbsUp } from '@/design-system/images/glyphs/things';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { CardAction } from './CardAction';

/**
 * Used for both the button and the panel, so they show the same drawing for a reaction. The
 * `Record` type makes a new reaction type without a drawing fail to compile.
 */
const DRAWINGS: Record<ReactionType, string> = {
  like: thumbsUp,
  love: heart,
  celebrate: confetti,
  funny: smiley,
  insightful: lightbulb,
};

/**
 * The signed-in employee's reaction to an announcement. A press shows all reactions to choose from.
 */
export function AnnouncementReactionButtonV1(props: AnnouncementReactionProps) {
  const { t } = useTranslation();
  const button = useRef<ComponentRef<typeof View>>(null);
  // Top of the button in the window while the panel is open, undefined while it is closed. 0 is a
  // valid position, so test for undefined and not for a falsy value.
  const [panelTop, setPanelTop] = useState<number>();
  const { hasReacted, reaction, isBusy, choose } = useAnnouncementReaction(props);
  // The position arrives in a callback, so the panel appears only after measuring. It is measured
  // on every press because the button moves as the list scrolls. `collapsable={false}` on the view
  // below keeps Android from removing it from the native tree, where there would be nothing to
  // measure.
  const open = () => button.current?.measureInWindow((_x, y) => setPanelTop(y));
  return (
    <View ref={button} collapsable={false} style={layoutSharedStyles.flexSameSize}>
      <CardAction
        icon={reaction ? DRAWINGS[reaction.type] : thumbsUp}
        iconColor={reaction ? appColors.PRIMARY600 : appColors.GrayUtility700}
        text={t(reaction?.label ?? 'label.like')}
        color={hasReacted ? appColors.PRIMARY600 : appColors.GrayUtility700}
        onPress={open}
        onLongPress={open}
        style={hasReacted && styles.reacted}
      />
      {panelTop === undefined ? null : (
        <ReactionPanel
          buttonTop={panelTop}
          renderIcon={({ type }) => (
            <IconCreator
              Icon={DRAWINGS[type]}
              size={18}
              color={type === reaction?.type ? appColors.PRIMARY600 : appColors.GrayModern800}
            />
          )}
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
