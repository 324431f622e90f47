import { useState } from 'react';
import type { AnnouncementReaction } from '@/data/announcements/AnnouncementRecipient';
import type { ReactionType } from '@/data/announcements/announcementEnums';
import { useAnnouncementReactionMutation } from '@/data/announcements/announcementMutations';
import { toastFailure } from '../../messages/toastFailure';
import { REACTIONS } from './reactions';

export type AnnouncementReactionProps = {
  announcementId: number;
  /** As the service last told it. */
  announcementReaction: AnnouncementReaction | null;
  announcementRecipientId: number;
};

type Shown = { id?: number; reaction_type: string } | null;

/** One's own reaction to an announcement, and how it is chosen, changed and taken back. */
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
  // A first reaction is shown as if it were there: only changes let people wait.
  const isFirst = shown !== null && !shown.id;
  return {
    /** Also of a kind that this client doesn't know. */
    hasReacted: Boolean(type),
    reaction: REACTIONS.find((offered) => offered.type === type),
    isBusy,
    isChanging: isBusy && !isFirst,
    choose,
  };
}
