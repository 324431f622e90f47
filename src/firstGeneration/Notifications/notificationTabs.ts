import type {
  NotificationSegment,
  NotificationTabType,
} from '@/data/notifications/notificationCategories';
import type { NotificationPreference } from '@/data/notifications/notificationPreferences';
import { images } from '@/design-system/images/images';
import type { TranslationKey } from '@/i18n/i18n';

export type NotificationTab = {
  title: TranslationKey;
  segment: NotificationSegment;
  /** The type of all rows in this tab. Without it, each row has the type of its own category. */
  tabType?: NotificationTabType;
  /** When all these settings are off, the tab shows that its push messages are disabled. */
  options: readonly NotificationPreference[];
  emptyPicture: string;
};

export const NOTIFICATION_TABS: readonly NotificationTab[] = [
  {
    title: 'label.all',
    segment: 'all',
    options: ['announcements', 'requests_and_tasks', 'updates'],
    emptyPicture: images.emptyNotification,
  },
  {
    title: 'label.requests_and_tasks',
    segment: 'requests',
    tabType: 'request',
    options: ['requests_and_tasks'],
    emptyPicture: images.emptyNotification,
  },
  {
    title: 'label.celebrations',
    segment: 'celebrations',
    tabType: 'celebration',
    options: ['updates'],
    emptyPicture: images.reqEmptyStateIcon,
  },
];
