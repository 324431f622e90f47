import { useEffect, useState } from 'react';
import { type KeptRow, keepDecidedRows } from '@/components/lists/Decisions/keepDecidedRows';
import { FOLD_TIME, REST_TIME } from '@/components/lists/Decisions/useDecidedRows';
import type { AnnouncementRecipient } from '@/data/announcements/AnnouncementRecipient';

type Cards = readonly AnnouncementRecipient[];
type Leaving = KeptRow<AnnouncementRecipient> & { isFolding: boolean };

const getKey = ({ id }: AnnouncementRecipient) => String(id);
const getKeys = (cards: Cards) => cards.map(getKey).join();

/**
 * The unread announcements, and those that were just read: they say so in their old place before the
 * next one takes it.
 */
export function useReadCards(unread: Cards) {
  const [known, setKnown] = useState(unread);
  const [leaving, setLeaving] = useState<readonly Leaving[]>([]);

  if (getKeys(unread) !== getKeys(known)) {
    const isUnread = (key: string) => unread.some((card) => getKey(card) === key);
    const shown = keepDecidedRows(known, leaving, getKey);
    const read = known.filter((card) => !isUnread(getKey(card)));
    setKnown(unread);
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
    const one = leaving.find(({ row }) => row === card);
    return one && { decision: undefined, isFolding: one.isFolding };
  };
  return { cards: keepDecidedRows(unread, leaving, getKey), getOutcome };
}
