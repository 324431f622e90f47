import { useKeptRows } from '@/components/lists/Decisions/useKeptRows';
import type { AnnouncementRecipient } from '@/data/announcements/AnnouncementRecipient';

const SHOWN = 5;

const getKey = ({ id }: AnnouncementRecipient) => String(id);
const NAMES = { getKey, getName: getKey };

/**
 * The newest unread announcements. From the first one that is marked as read on home, all cards stay
 * in their places until the next visit, and those that were read say so. `unread` is undefined while
 * it is being loaded.
 */
export function useReadCards(unread: readonly AnnouncementRecipient[] | undefined) {
  const { rows, change } = useKeptRows({ rows: unread }, NAMES);
  const keys = new Set(unread?.map(getKey));
  const cards = rows.map((card) => (keys.has(getKey(card)) ? card : { ...card, is_read: true }));
  const [end] = cards.flatMap(({ is_read }, index) => (is_read ? [] : index)).slice(SHOWN);
  return {
    cards: cards.slice(0, end),
    /** To be called before the request is sent: its response removes the card from the list. */
    keepCards: () => change((kept) => kept),
  };
}
