import { useState } from 'react';
import type {
  AnnouncementComment,
  AnnouncementReaction,
} from '@/data/announcements/AnnouncementRecipient';
import { ReactionTypeEnum } from '@/data/announcements/announcementEnums';
import { useLikeCommentMutation } from '@/data/announcements/announcementMutations';
import { toastFailure } from '../../messages/toastFailure';

/** The viewer's own like until the service has answered with its id. */
const OWN_LIKE = { id: -1, reaction_type: ReactionTypeEnum.Like };

type Likes = { own: AnnouncementReaction | null; count: number };

/**
 * Who likes a comment. One's own like is shown at once, and taken back when the service refuses it;
 * the first generation counts it only once the service has.
 */
export function useCommentLike(comment: AnnouncementComment, isCountedLater = false) {
  const [changed, setChanged] = useState<Likes>();
  const known = { own: comment.reaction ?? null, count: comment.reactions_count ?? 0 };
  // A like without a number can't be taken back, so the comment's own word counts as soon as it has one.
  const likes = !changed || (changed.own === OWN_LIKE && known.own) ? known : changed;
  const isLiked = Boolean(likes.own?.id);
  const { mutate, isBusy } = useLikeCommentMutation(comment.id);

  function toggle() {
    if (isBusy || likes.own === OWN_LIKE) return;
    const count = isLiked ? Math.max(0, likes.count - 1) : likes.count + 1;
    setChanged({
      own: isLiked ? null : OWN_LIKE,
      count: isCountedLater && !isLiked ? likes.count : count,
    });
    void mutate(likes.own?.id, {
      onSuccess: (own) => setChanged({ own: own === undefined ? OWN_LIKE : own, count }),
      onError: (failure) => {
        // If the service has taken it all the same, the comment says so once it is read again.
        setChanged(changed);
        toastFailure(failure);
      },
    });
  }

  return { isLiked, count: likes.count, toggle };
}
