import { useDraft } from '@/core/session/useDraft';
import type { AnnouncementComment } from '@/data/announcements/AnnouncementRecipient';
import { useAnnouncementCommentMutation } from '@/data/announcements/announcementMutations';
import { toastFailure } from '../../messages/toastFailure';

export type NewCommentProps = {
  announcementId: number;
  announcementRecipientId: number;
  onWritten: (comment: AnnouncementComment) => void;
};

/** What somebody is about to say to an announcement. The text stays until the service has taken it. */
export function useNewComment({ onWritten, ...target }: NewCommentProps) {
  const draft = `comment on announcement ${target.announcementId}`;
  const [text, setText] = useDraft(draft, '');
  const { mutate, isBusy } = useAnnouncementCommentMutation(target, {
    draft,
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
    send(content = text) {
      if (content.trim()) void mutate(content);
    },
  };
}
