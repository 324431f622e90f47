/*
 * Sends the viewer's read marks, comments, reactions and likes, and brings the query cache in line
 * with the answers. The hooks hand `useWrite` a name, a `send` function and the affected query
 * keys; the async functions beside them make the requests. Where the new state is known, cached
 * entries are patched directly, in `onSuccess` or at the end of `send`. Reactions and likes share
 * three outcomes on that path: a record to show, null for removed, and undefined for unknown,
 * which leaves the cache as it is.
 */
import { useQueryClient } from '@tanstack/react-query';
import { apiDelete, apiPost, apiPut, handleApi } from '@/core/http/handleApi';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { useWrite, type WriteReactions } from '@/core/query/useWrite';
import type { AnnouncementComment, AnnouncementReaction } from './AnnouncementRecipient';
import { ReactableTypeEnum, type ReactionType, ReactionTypeEnum } from './announcementEnums';
import {
  changeAnnouncement,
  changeComment,
  markAllAnnouncementsRead,
  markListedAnnouncementRead,
} from './changeAnnouncement';

const {
  allComments,
  allDetails,
  announcementComments,
  announcementList,
  announcementWidgetList,
  hasUnreadAnnouncements,
} = QueryKeys.announcements;

/**
 * Queries that show whether announcements are read. A thread changes all of them, because its
 * follow-ups are separate rows in the lists.
 */
const readMarks = () => [
  allDetails(),
  announcementList(),
  announcementWidgetList(),
  hasUnreadAnnouncements(),
];

type Target = { announcementId: number; announcementRecipientId: number };
/**
 * `parent_id` takes the id of a thread's first announcement and covers its follow-ups;
 * `announcement_id` covers that one announcement alone.
 */
type Which = { announcement_id: number } | { parent_id: number } | { all: true };
type ReactionAnswer = { data?: { reaction?: AnnouncementReaction | null } };

const markAsRead = (params: Which) =>
  handleApi({ url: '/hr/announcement_recipients/mark_as_read', method: 'PUT', params });

/** Marks one announcement as read. The cached lists and threads show that at once. */
export function useMarkAnnouncementRead({ announcementId }: Target) {
  const queryClient = useQueryClient();
  return useWrite(
    {
      name: ['read-announcement', announcementId],
      send: () => markAsRead({ announcement_id: announcementId }),
      changes: [allDetails(), hasUnreadAnnouncements()],
      isQuiet: true,
    },
    {
      onSuccess: () => {
        // Read marks exist at two levels. This call sets `is_read` on the recipient row and drops
        // it from the home screen; the next sets it on the announcement inside, also where that is
        // a follow-up in a cached thread.
        markListedAnnouncementRead(queryClient, announcementId);
        changeAnnouncement(queryClient, announcementId, { is_read: true });
      },
    },
  );
}

/** Marks an announcement and all its follow-ups as read. */
export const useMarkAnnouncementThreadRead = ({ announcementId }: Target) =>
  useWrite({
    name: ['read-announcement-thread', announcementId],
    // Nothing is patched here, because the hook knows the id of the first announcement but not
    // those of its follow-ups.
    send: () => markAsRead({ parent_id: announcementId }),
    changes: readMarks(),
    isQuiet: true,
  });

export const useMarkAllAnnouncementRead = (reactions?: WriteReactions) =>
  useWrite<void>(
    {
      name: ['read-announcements'],
      send: async () => {
        // The cache is changed after the request succeeds, so a failed one leaves the unread dots
        // in place.
        await markAsRead({ all: true });
        markAllAnnouncementsRead(queryClient);
      },
      changes: readMarks(),
    },
    reactions,
  );

async function sendComment(
  { announcementId, announcementRecipientId }: Target,
  content: string,
): Promise<AnnouncementComment | undefined> {
  // The comment is attached to the announcement, not to the recipient row;
  // `useAnnouncementCommentsInfinite` selects comments by the same type and id.
  const { data } = await apiPost<{ data?: { comment?: AnnouncementComment } }>('/comments', {
    content,
    commentable_type: ReactableTypeEnum.Announcement,
    commentable_id: announcementId,
    announcementRecipientId,
  });
  return data?.comment;
}

/**
 * Sends a comment. When the response doesn't contain the comment, it appears once the list has been
 * loaded again.
 */
export const useAnnouncementCommentMutation = (
  target: Target,
  reactions: WriteReactions<AnnouncementComment | undefined>,
) =>
  useWrite(
    {
      name: ['comment-on-announcement', target.announcementId],
      send: (content: string) => sendComment(target, content),
      changes: [allDetails(), announcementComments(target.announcementId)],
      isReadAfterRefusal: true,
    },
    reactions,
  );

/**
 * `{ reactionType: 'love' }` adds a reaction, `{ reactionId: 5, reactionType: 'love' }` changes
 * reaction 5, and `{ reactionId: 5, reactionType: null }` removes it. A removal needs the id,
 * which becomes part of the address.
 */
type ReactionChange = {
  /** Id of the existing reaction, if any. */
  reactionId?: number;
  /** null removes the reaction. */
  reactionType: ReactionType | null;
};

async function sendReaction(announcementId: number, { reactionId, reactionType }: ReactionChange) {
  if (reactionType === null) {
    await apiDelete(`/common/reactions/${reactionId}`);
    return null;
  }
  // Kept apart because the two requests place it differently: PUT nests it under `reaction`, POST
  // spreads it beside the target.
  const reaction = { reaction_type: reactionType };
  const { data } = reactionId
    ? await apiPut<ReactionAnswer>(`/common/reactions/${reactionId}`, { reaction })
    : await apiPost<ReactionAnswer>('/common/reactions', {
        reactable_type: ReactableTypeEnum.Announcement,
        reactable_id: announcementId,
        ...reaction,
      });
  // A change can be rebuilt without the server's record: id 5 and 'love' give `{ id: 5,
  // reaction_type: 'love' }`. A new reaction can't, because its id is unknown, so the result is
  // undefined.
  return data?.reaction ?? (reactionId ? { id: reactionId, ...reaction } : undefined);
}

/**
 * Adds, changes or removes the viewer's reaction to an announcement. Lists and threads show it at
 * once when the response contains it.
 */
export function useAnnouncementReactionMutation({ announcementId }: Target) {
  const queryClient = useQueryClient();
  return useWrite(
    {
      name: ['react-to-announcement', announcementId],
      isRepeatable: true,
      send: (change: ReactionChange) => sendReaction(announcementId, change),
      changes: [allDetails()],
    },
    {
      onSuccess: (reaction) => {
        // Null has to pass this check, since it clears a removed reaction.
        if (reaction !== undefined) changeAnnouncement(queryClient, announcementId, { reaction });
      },
    },
  );
}

async function sendLike(commentId: number, reactionId: number | undefined) {
  if (reactionId) {
    await apiDelete(`/common/reactions/${reactionId}`);
    return null;
  }
  const { data } = await apiPost<ReactionAnswer>('/common/reactions', {
    reactable_type: ReactableTypeEnum.Comment,
    reactable_id: commentId,
    reaction_type: ReactionTypeEnum.Like,
  });
  // A null from the server becomes undefined here, because null would tell the caller that the
  // like was removed.
  return data?.reaction ?? undefined;
}

const setLike = (
  { reactions_count, ...comment }: AnnouncementComment,
  reaction: AnnouncementReaction | null,
): AnnouncementComment => {
  // The viewer's own reaction is taken out before the new one is counted, so setting a like twice
  // doesn't count it twice. With a count of 3 that includes the viewer's, removal gives 2 + 0 = 2
  // and a renewed like 2 + 1 = 3. A missing count can't go below 0.
  const others = Math.max(0, (reactions_count ?? 0) - (comment.reaction ? 1 : 0));
  return { ...comment, reaction, reactions_count: others + (reaction ? 1 : 0) };
};

/** Likes a comment or, with the id of an existing like, removes that like. */
export const useLikeCommentMutation = (commentId: number) =>
  useWrite({
    name: ['like-comment', commentId],
    isRepeatable: true,
    send: async (reactionId: number | undefined) => {
      const like = await sendLike(commentId, reactionId);
      if (like !== undefined) {
        changeComment(queryClient, commentId, (comment) => setLike(comment, like));
      }
      return like;
    },
    changes: [allComments()],
  });
