import type { RequestPerson } from '@/data/requests/RequestDetails';
import type { BadgeAppearance } from '@/design-system/Badge/badgeText';
import type { TranslationKey } from '@/i18n/i18n';

type Kind =
  | { type: 'text'; value?: string | number | null }
  | { type: 'date' | 'date-time'; value?: string | null }
  | { type: 'days'; value?: number | null }
  | { type: 'date-range'; from: string; to: string; days?: number | null }
  | { type: 'person'; value?: RequestPerson | null }
  | { type: 'badge'; badgeText?: string | null; badgeAppearance?: BadgeAppearance }
  | { type: 'status-badge'; status?: string | null; status_i18n?: string | null };

/** One fact of a request: a label and a value that is drawn by its kind. */
export type RequestDetailsProperty = Kind & {
  labelKey?: TranslationKey;
  /** A ready label, instead of `labelKey`. */
  label?: string;
  /** Tells rows with equal labels apart. */
  id?: string;
};
