import { useEffect, useState } from 'react';
import { FOLD_TIME } from '@/components/lists/Decisions/useDecidedRows';
import type { AnnouncementRecipient } from '@/data/announcements/AnnouncementRecipient';

/** Long enough to read what happened, and to keep a hasty second press from the next card. */
const REST_TIME = 1500;

type Leaving = { card: AnnouncementRecipient; place: number; isFolding: boolean };

/**
 * The unread announcements, and those that were just read: they say so in their old place before the
 * next one takes it.
 */
export function useReadCards(unread: readonly AnnouncementRecipient[]) {
  const [known, setKnown] = useState(unread);
  const [leaving, setLeaving] = useState<readonly Leaving[]>([]);
  const isUnread = ({ id }: AnnouncementRecipient) => unread.some((one) => one.id === id);
  const cards: AnnouncementRecipient[] = [...unread];
  for (const { card, place } of leaving) if (!isUnread(card)) cards.splice(place, 0, card);

  const getIds = (those: readonly AnnouncementRecipient[]) => those.map(({ id }) => id).join();
  if (getIds(unread) !== getIds(known)) {
    setKnown(unread);
    const read = known.filter((card) => !isUnread(card));
    setLeaving([
      ...leaving.filter(({ card }) => !isUnread(card)),
      ...read.map((card) => ({
        card: { ...card, is_read: true },
        place: known.indexOf(card),
        isFolding: false,
      })),
    ]);
  }

  const [next] = leaving;
  useEffect(() => {
    if (!next) return undefined;
    const goOn = () =>
      setLeaving(([, ...others]) =>
        next.isFolding ? others : [{ ...next, isFolding: true }, ...others],
      );
    const timer = setTimeout(goOn, next.isFolding ? FOLD_TIME : REST_TIME);
    return () => clearTimeout(timer);
  }, [next]);

  const getOutcome = (card: AnnouncementRecipient) => {
    const one = leaving.find((other) => other.card === card);
    return one && { decision: undefined, isFolding: one.isFolding };
  };
  return { cards, getOutcome };
}
