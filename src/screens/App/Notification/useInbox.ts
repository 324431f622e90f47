import { useState } from 'react';
import type { RouteParams } from '@/core/navigation/RouteParams';
import type { NotificationSegment } from '@/data/notifications/notificationCategories';

type Params = RouteParams['NotificationScreenV2'];
export type InboxTab = 'notifications' | 'announcements';

type State = { tab: InboxTab; segment: NotificationSegment };

const OPENINGS: Partial<Record<string, State>> = {
  announcements: { tab: 'announcements', segment: 'all' },
  admin_announcement: { tab: 'announcements', segment: 'all' },
  requests: { tab: 'notifications', segment: 'requests' },
  events: { tab: 'notifications', segment: 'celebrations' },
};
const START: State = { tab: 'notifications', segment: 'all' };

const getOpening = (params: Params) => OPENINGS[params?.category_type ?? ''] ?? START;

/**
 * The open tab and segment of the inbox. A pressed push message switches to its own ones, even when
 * the inbox is already open.
 */
export function useInbox(params: Params) {
  const [opening, setOpening] = useState(params);
  const [state, setState] = useState(() => getOpening(params));
  // The service can't mark a single notification as read, so the opened ones are remembered here
  // until the screen closes.
  const [openedIds, setOpenedIds] = useState<readonly number[]>([]);
  if (params !== opening) {
    setOpening(params);
    setState(getOpening(params));
  }
  return {
    ...state,
    /** The route parameters: a new object with each pressed push message. */
    opening,
    openedIds,
    setTab: (tab: InboxTab) => setState((held) => ({ ...held, tab })),
    setSegment: (segment: NotificationSegment) => setState((held) => ({ ...held, segment })),
    markAsOpened: (id: number) => setOpenedIds((held) => [...held, id]),
  };
}

export type Inbox = ReturnType<typeof useInbox>;
