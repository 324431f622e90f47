import { useState } from 'react';
import type { AnnouncementReaction } from '@/data/announcements/AnnouncementRecipient';
import type { ReactionType } from '@/data/announcements/announcementEnums';
import { useAnnouncementReactionMutation } from '@/data/announcements/announcementMutations';
import { toastFailure } from '../../messages/toastFailure';
import { REACTIONS } from './reactions';

export type AnnouncementReactionProps = {
  announcementId: number;
  /** The reaction in the latest response. */
  announcementReaction: AnnouncementReaction | null;
  announcementRecipientId: number;
};

type Shown = { id?: number; reaction_type: string } | null;

/** The user's own reaction to an announcement, which can be chosen, changed and removed. */
export function useAnnouncementReaction({
  announcementReaction,
  ...target
}: AnnouncementReactionProps) {
  const { mutate, isBusy } = useAnnouncementReactionMutation(target);
  const [known, setKnown] = useState(announcementReaction);
  const [shown, setShown] = useState<Shown>(announcementReaction);
  if (known !== announcementReaction) {
    setKnown(announcementReaction);
    setShown(announcementReaction);
  }

  function choose(chosen: ReactionType) {
    if (isBusy) return;
    const before = shown;
    const reactionType = before?.reaction_type === chosen ? null : chosen;
    setShown(reactionType && { ...before, reaction_type: reactionType });
    // A reaction is deleted by its id: without one there is nothing to delete yet.
    if (!reactionType && !before?.id) return;
    void mutate(
      { reactionId: before?.id, reactionType },
      {
        onSuccess: (reaction) => {
          if (reaction !== undefined) setShown(reaction);
        },
        onError: (failure) => {
          setShown(before);
          toastFailure(failure);
        },
      },
    );
  }

  const type = shown?.reaction_type.toLowerCase();
  // A first reaction is shown at once; only changes have a loading indicator.
  const isFirst = shown !== null && !shown.id;
  return {
    /** True also for a type of reaction that this client doesn't know. */
    hasReacted: Boolean(type),
    reaction: REACTIONS.find((offered) => offered.type === type),
    isBusy,
    isChanging: isBusy && !isFirst,
    choose,
  };
}
