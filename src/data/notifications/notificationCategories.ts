/*
 * Links notification categories to the inbox in two directions: a segment names the categories to
 * request, and lookup tables turn a received category into a kind of row. Both tables are built on
 * `TYPES`, so an entry added there reaches both generations of the inbox.
 */
import type { TranslationKey } from '@/i18n/i18n';

/** Rows per page. */
export const RPP = 15;

/** Segments of the notification inbox, with the categories that each requests from the service. */
export const NOTIFICATION_SEGMENT_CATEGORIES = {
  all: undefined,
  requests: ['requests'],
  celebrations: ['shift_schedule_changed', 'events'],
} as const;

export type NotificationSegment = keyof typeof NOTIFICATION_SEGMENT_CATEGORIES;

type SegmentTab = { id: NotificationSegment; label: TranslationKey; hug?: boolean };

export const getNotificationSegments = (): SegmentTab[] => [
  { id: 'all', label: 'label.all' },
  { id: 'requests', label: 'label.requests_and_tasks', hug: true },
  { id: 'celebrations', label: 'label.celebrations', hug: true },
];

export type NotificationItemType = 'request' | 'celebration' | 'announcement' | 'other';

/** Kinds of notification in the first generation's inbox; an empty string for all others. */
export type NotificationTabType = 'request' | 'celebration' | 'announcement' | '';

/**
 * An entry with the value "request" does more than style a row: `reloadChangedLists` finds the
 * notifications that outdate request lists through `getNotificationItemType`.
 */
const TYPES = {
  visible_approval: 'request',
  request_approved: 'request',
  request_rejected: 'request',
  request_expired: 'request',
  request_pending_for_correction: 'request',
  bypass_approval: 'request',
  anniversary: 'celebration',
  birthday: 'celebration',
  new_joining: 'celebration',
  admin_announcement: 'announcement',
  automation_announcement: 'announcement',
} as const;

/**
 * "requests" is known only to this table and "task" only to the next: "task" gives "other" here,
 * but "request" there.
 */
const ITEM_TYPES: Partial<Record<string, NotificationItemType>> = { ...TYPES, requests: 'request' };
const TAB_TYPES: Partial<Record<string, NotificationTabType>> = { ...TYPES, task: 'request' };

/**
 * Null, undefined and unlisted categories give "other".
 */
export const getNotificationItemType = (
  category: string | null | undefined,
): NotificationItemType => ITEM_TYPES[category ?? ''] ?? 'other';

export const getNotificationChipAppearance = (type: NotificationItemType): 'success' | 'info' =>
  type === 'request' ? 'success' : 'info';

export const getNotificationType = (category: string | null | undefined): NotificationTabType =>
  TAB_TYPES[category ?? ''] ?? '';
