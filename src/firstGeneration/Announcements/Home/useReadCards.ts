import { useEffect, useState } from 'react';
import { type KeptRow, keepDecidedRows } from '@/components/lists/Decisions/keepDecidedRows';
import { FOLD_TIME, REST_TIME } from '@/components/lists/Decisions/useDecidedRows';
import type { AnnouncementRecipient } from '@/data/announcements/AnnouncementRecipient';

type Cards = readonly AnnouncementRecipient[];
type Leaving = KeptRow<AnnouncementRecipient> & { isFolding: boolean };

const getKey = ({ id }: AnnouncementRecipient) => String(id);
const getKeys = (cards: Cards) => cards.map(getKey).join();

/**
 * Returns the unread announcements and those that were just marked as read on home. These show that
 * in their old place before the next one takes it. Announcements that were read elsewhere disappear
 * at once.
 */
export function useReadCards(unread: Cards) {
  const [known, setKnown] = useState(unread);
  const [marked, setMarked] = useState<readonly string[]>([]);
  const [leaving, setLeaving] = useState<readonly Leaving[]>([]);

  if (getKeys(unread) !== getKeys(known)) {
    const isUnread = (key: string) => unread.some((card) => getKey(card) === key);
    const shown = keepDecidedRows(known, leaving, getKey);
    const read = known.filter((card) => marked.includes(getKey(card)) && !isUnread(getKey(card)));
    setKnown(unread);
    setMarked(marked.filter(isUnread));
    setLeaving([
      ...leaving.filter(({ key }) => !isUnread(key)),
      ...read.map((card) => ({
        row: { ...card, is_read: true },
        key: getKey(card),
        before: new Set(shown.slice(0, shown.indexOf(card)).map(getKey)),
        isFolding: false,
      })),
    ]);
  }

  useEffect(() => {
    if (leaving.length === 0) return undefined;
    const isFolding = leaving.some((card) => card.isFolding);
    const goOn = () =>
      setLeaving(
        isFolding
          ? leaving.filter((card) => !card.isFolding)
          : leaving.map((card) => ({ ...card, isFolding: true })),
      );
    const timer = setTimeout(goOn, isFolding ? FOLD_TIME : REST_TIME);
    return () => clearTimeout(timer);
  }, [leaving]);

  const getOutcome = (card: AnnouncementRecipient) => {
    const one = leaving.find(({ row }) => row === card);
    return one && { decision: undefined, isFolding: one.isFolding };
  };
  return {
    cards: keepDecidedRows(unread, leaving, getKey),
    getOutcome,
    /** To be called before the request is sent: its response removes the card from the list. */
    markCard: (card: AnnouncementRecipient) => setMarked((others) => [...others, getKey(card)]),
  };
}
