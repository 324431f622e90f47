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
 * The number of likes of a comment and the user's own like, which is shown at once and removed
 * again if the service refuses it. With `isCountedLater`, as in the first generation, the number
 * changes only after the response.
 */
export function useCommentLike(comment: AnnouncementComment, isCountedLater = false) {
  const [changed, setChanged] = useState<Likes>();
  const known = { own: comment.reaction ?? null, count: comment.reactions_count ?? 0 };
  // `OWN_LIKE` has no real id and can't be deleted, so it is replaced as soon as the comment has
  // the like.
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
        // If the service has accepted the like despite the failure, the comment has it after the
        // next load.
        setChanged(changed);
        toastFailure(failure);
      },
    });
  }

  return { isLiked, count: likes.count, toggle };
}
