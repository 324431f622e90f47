import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import type {
  AnnouncementReaction,
  ReactionType,
} from '@/data/announcements/AnnouncementRecipient';
import { useAnnouncementReactionMutation } from '@/data/announcements/announcementMutations';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import { ReactionPanel } from './ReactionPanel';
import { REACTIONS } from './reactions';

type Props = {
  announcementId: number;
  /** As the service last told it. */
  announcementReaction: AnnouncementReaction | null;
  announcementRecipientId: number;
};

type Shown = { id?: number; reaction_type: string } | null;

/** One's own reaction to an announcement; a press offers all of them. */
export function AnnouncementReactionButton({
  announcementId,
  announcementReaction,
  announcementRecipientId,
}: Props) {
  const { t } = useTranslation();
  const button = useRef<ComponentRef<typeof View>>(null);
  const [panelTop, setPanelTop] = useState<number>();
  const { mutate, isBusy } = useAnnouncementReactionMutation({
    announcementId,
    announcementRecipientId,
  });
  const [known, setKnown] = useState(announcementReaction);
  const [shown, setShown] = useState<Shown>(announcementReaction);
  if (known !== announcementReaction) {
    setKnown(announcementReaction);
    setShown(announcementReaction);
  }

  function choose(type: ReactionType) {
    if (isBusy) return;
    setPanelTop(undefined);
    const before = shown;
    const reactionType = before?.reaction_type === type ? null : type;
    setShown(reactionType && { ...before, reaction_type: reactionType });
    void mutate(
      { reactionId: before?.id, reactionType },
      {
        onSuccess: setShown,
        onError: (failure) => {
          setShown(before);
          toastFailure(failure);
        },
      },
    );
  }

  const type = shown?.reaction_type.toLowerCase();
  const reaction = REACTIONS.find((offered) => offered.type === type);
  return (
    <View ref={button} collapsable={false}>
      <Button
        variant="secondary"
        iconLeading={reaction?.icon ?? IconEnum.ThumbsUp}
        text={reaction && t(reaction.label)}
        accessibilityLabel={t(reaction?.label ?? 'label.like')}
        loading={isBusy}
        onPress={() => button.current?.measureInWindow((_x, y) => setPanelTop(y))}
        style={type ? styles.reacted : undefined}
      />
      {panelTop === undefined ? null : (
        <ReactionPanel
          buttonTop={panelTop}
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
