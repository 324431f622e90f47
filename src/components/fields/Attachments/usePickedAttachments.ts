import { useRef, useState } from 'react';
import type { PickedAttachment } from './PickedAttachment';

type OnChange = (attachments: PickedAttachment[]) => void;

/** The picked files; each change is reported as a new, whole list. */
export function usePickedAttachments(
  onChange: OnChange | undefined,
  limit: number,
  initial: readonly PickedAttachment[] = [],
) {
  const [shown, setShown] = useState(initial);
  // Pickers resolve late: the list of their render would be stale.
  const newest = useRef(shown);

  function change(attachments: readonly PickedAttachment[]) {
    newest.current = attachments;
    setShown(attachments);
    onChange?.([...attachments]);
  }

  return {
    picked: shown,
    add: (added: readonly PickedAttachment[]) => {
      if (added.length > 0) change([...newest.current, ...added].slice(0, limit));
    },
    remove: (removed: PickedAttachment) =>
      change(newest.current.filter((attachment) => attachment !== removed)),
  };
}
