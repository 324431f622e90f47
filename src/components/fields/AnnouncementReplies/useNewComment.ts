/*
 * Holds the text of an unsent comment as a draft and sends it; success clears the draft and hands
 * the new comment to the caller.
 */
import { useDraft } from '@/core/session/useDraft';
import type { AnnouncementComment } from '@/data/announcements/AnnouncementRecipient';
import { useAnnouncementCommentMutation } from '@/data/announcements/announcementMutations';
import { toastFailure } from '../../messages/toastFailure';

export type NewCommentProps = {
  announcementId: number;
  announcementRecipientId: number;
  onWritten: (comment: AnnouncementComment) => void;
};

/** A new comment on an announcement. The text is kept until the service has accepted it. */
export function useNewComment({ onWritten, ...target }: NewCommentProps) {
  // The announcement id is part of the key, so each announcement has its own draft.
  const draft = `comment on announcement ${target.announcementId}`;
  const [text, setText] = useDraft(draft, '');
  const { mutate, isBusy } = useAnnouncementCommentMutation(target, {
    draft,
    // The draft is cleared even if the response holds no comment; `onWritten` is then skipped.
    onSuccess: (comment) => {
      setText(undefined);
      if (comment) onWritten(comment);
    },
    onError: toastFailure,
  });
  return {
    text,
    setText,
    isBusy,
    // Blank text is ignored, but other text is sent untrimmed.
    send(content = text) {
      if (content.trim()) void mutate(content);
    },
  };
}
