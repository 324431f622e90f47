/*
 * Keeps the inboxes of a world in one list, where personId tells the receivers apart. notify
 * appends to it, notificationsOf picks and orders one person's entries, and notificationRecord
 * shapes an entry for the client. Reading hands out the stored objects themselves, so a change to
 * one of them lasts.
 */
import { now, nowText } from './clock.ts';
import { publishedFile, type StoredFile } from './files.ts';
import { getPerson, type Person } from './people.ts';
import { nextId, type World, worldState } from './World.ts';
import { type Words, words } from './words.ts';

export type Notification = {
  id: number;
  personId: number;
  category: string;
  title: Words;
  message: Words;
  createdAt: string;
  isRead: boolean;
  /** Whom it is about. */
  aboutId: number;
  data: Record<string, unknown>;
  attachment: StoredFile | null;
};

const getNotifications = worldState((): Notification[] => []);

/**
 * The defaults come before `facts`, so a caller can replace each of them. Without a message the
 * title is repeated, and without aboutId the notification is about its receiver.
 */
export function notify(
  world: World,
  person: Person,
  facts: Pick<Notification, 'category' | 'title'> & Partial<Notification>,
) {
  getNotifications(world).push({
    id: nextId(world),
    personId: person.id,
    message: facts.title,
    createdAt: nowText(world),
    isRead: false,
    aboutId: person.id,
    data: {},
    attachment: null,
    ...facts,
  });
}

/** The categories that each filter of the inbox stands for. */
const FILTERS: Record<string, string[]> = {
  requests: [
    'visible_approval',
    'request_approved',
    'request_rejected',
    'request_pending_for_correction',
  ],
  events: ['anniversary', 'birthday', 'new_joining'],
};

/**
 * In milliseconds, the unit of the difference in isOldNotification; a notification of exactly 120
 * days is not old yet.
 */
const DAY = 86_400_000;

/** Old notifications have pages of their own, which only the first generation's inboxes load. */
export const isOldNotification = (world: World, { createdAt }: Notification) =>
  now(world) - Date.parse(createdAt) > 120 * DAY;

export function notificationsOf(world: World, person: Person, filters: string[] = []) {
  // A filter without an entry is taken as a category itself: `events` and `survey` together give
  // four categories. No filters at all let every category through.
  const categories = filters.flatMap((filter) => FILTERS[filter] ?? [filter]);
  return getNotifications(world)
    .filter(
      ({ personId, category }) =>
        personId === person.id && (categories.length === 0 || categories.includes(category)),
    )
    .sort((one, other) => other.createdAt.localeCompare(one.createdAt) || other.id - one.id);
}

const CATEGORY_WORDS: Record<string, Words> = {
  birthday: words('Birthday', 'عيد ميلاد'),
  anniversary: words('Work anniversary', 'ذكرى الانضمام'),
  new_joining: words('New colleague', 'زميل جديد'),
  shift_schedule_changed: words('Schedule', 'جدول العمل'),
  survey: words('Survey', 'استبيان'),
};
/**
 * Used for categories without words of their own, among them all four behind the `requests`
 * filter.
 */
const REQUEST = words('Request', 'طلب');

/**
 * In the first generation, only notifications with the value 8 (about a colleague) or 13 (with an
 * icon) can be pressed.
 */
const CATEGORY_VALUES: Record<string, number> = {
  birthday: 8,
  anniversary: 8,
  new_joining: 8,
  shift_schedule_changed: 13,
  survey: 13,
};

/**
 * No time of change is kept, so updated_at repeats the creation. Categories without a value get 1,
 * which makes them impossible to press in the first generation.
 */
export function notificationRecord(world: World, notification: Notification) {
  const { id, category, title, message, createdAt, isRead, aboutId, data, attachment } =
    notification;
  return {
    id,
    category,
    category_text: CATEGORY_WORDS[category] ?? REQUEST,
    category_value: CATEGORY_VALUES[category] ?? 1,
    title,
    message,
    created_at: createdAt,
    updated_at: createdAt,
    is_read: isRead,
    attachment: attachment && publishedFile(world, attachment),
    employee: { id: aboutId, avatar_thumb: getPerson(world, aboutId).avatar },
    data,
  };
}
