import { type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';
import { apiDelete, apiPost, apiPut, handleApi } from '@/core/http/handleApi';
import { QueryKeys } from '@/core/query/QueryKeys';
import type {
  AnnouncementComment,
  AnnouncementReaction,
  ReactionType,
} from './AnnouncementRecipient';
import { changeAnnouncement, markListedAnnouncementRead } from './changeAnnouncement';

const { announcementDetails, announcementList, announcementWidgetList, hasUnreadAnnouncements } =
  QueryKeys.announcements;

/** What shows which announcements have been read. */
const readMarks = () => [announcementList(), announcementWidgetList(), hasUnreadAnnouncements()];

type Target = { announcementId: number; announcementRecipientId: number };
type Which = { announcement_id: number } | { parent_id: number } | { all: true };
type ReactionAnswer = { data?: { reaction?: AnnouncementReaction | null } };

const markAsRead = (params: Which) =>
  handleApi({ url: '/hr/announcement_recipients/mark_as_read', method: 'PUT', params });

const refresh = (queryClient: QueryClient, keys: (readonly unknown[])[]) =>
  Promise.all(keys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));

/** One announcement; the list shows it at once. */
export function useMarkAnnouncementRead() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: ({ announcementId }: Target) => markAsRead({ announcement_id: announcementId }),
    onSuccess: (_, { announcementId, announcementRecipientId }) => {
      markListedAnnouncementRead(queryClient, announcementId);
      void refresh(queryClient, [
        announcementDetails(announcementRecipientId),
        hasUnreadAnnouncements(),
      ]);
    },
  });
}

/** An announcement with everything that followed it up. */
export function useMarkAnnouncementThreadRead() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: ({ announcementId }: Target) => markAsRead({ parent_id: announcementId }),
    onSuccess: (_, { announcementRecipientId }) =>
      void refresh(queryClient, [announcementDetails(announcementRecipientId), ...readMarks()]),
  });
}

/** Runs until everything on screen shows it. */
export function useMarkAllAnnouncementRead() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: () => markAsRead({ all: true }),
    onSuccess: () => refresh(queryClient, readMarks()),
  });
}

type NewComment = {
  content: string;
  commentable_type: 'Announcement';
  commentable_id: number;
  announcementRecipientId: number;
};

export function useAnnouncementCommentMutation() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (comment: NewComment) =>
      apiPost<{ data?: { comment?: AnnouncementComment } }>('/comments', comment),
    onSuccess: (_, { announcementRecipientId }) =>
      void refresh(queryClient, [announcementDetails(announcementRecipientId)]),
  });
}

type ReactionChange = Target & {
  /** Of the reaction that there is already. */
  reactionId?: number;
  /** Nothing takes the reaction back. */
  reactionType: ReactionType | null;
};

async function sendReaction({ announcementId, reactionId, reactionType }: ReactionChange) {
  if (reactionType === null) {
    await apiDelete(`/common/reactions/${reactionId}`);
    return null;
  }
  const reaction = { reaction_type: reactionType };
  const { data } = reactionId
    ? await apiPut<ReactionAnswer>(`/common/reactions/${reactionId}`, { reaction })
    : await apiPost<ReactionAnswer>('/common/reactions', {
        reactable_type: 'Announcement',
        reactable_id: announcementId,
        ...reaction,
      });
  return data?.reaction ?? null;
}

/** Adds, changes or takes back the viewer's reaction to an announcement; answers what it is then. */
export function useAnnouncementReactionMutation() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: sendReaction,
    onSuccess: (reaction, target) => changeAnnouncement(queryClient, target, { reaction }),
  });
}

async function sendLike({ commentId, reactionId }: { commentId: number; reactionId?: number }) {
  if (reactionId) {
    await apiDelete(`/common/reactions/${reactionId}`);
    return null;
  }
  const { data } = await apiPost<ReactionAnswer>('/common/reactions', {
    reactable_type: 'Comment',
    reactable_id: commentId,
    reaction_type: 'like',
  });
  return data?.reaction ?? null;
}

/** Likes a comment, or takes the like back that is named. The screen that shows it keeps it. */
export const useLikeCommentMutation = () => useMutation({ mutationFn: sendLike });
