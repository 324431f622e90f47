import type { ReactNode } from 'react';
import type { RequestPerson } from '@/data/requests/RequestDetails';
import type { BadgeAppearance } from '@/design-system/Badge/badgeText';
import type { TranslationKey } from '@/i18n/i18n';

type Text = string | null;
type Count = number | string | null;

type Kind =
  | { type: 'text'; value?: Count }
  | { type: 'copyable-text'; value: string }
  | { type: 'days' | 'months'; value?: Count }
  /** In minutes. */
  | { type: 'duration'; value?: Count }
  | { type: 'date' | 'date-time'; value?: Text }
  | { type: 'date-range'; from: string; to: string; days?: Count }
  | { type: 'month-range'; from: string; to: string }
  | { type: 'person'; value?: RequestPerson | null; isPictured?: boolean }
  | {
      type: 'badge';
      badgeText?: Text;
      badgeTextKey?: TranslationKey;
      badgeAppearance?: BadgeAppearance;
    }
  /** Badges. One without an appearance only separates its text from the others. */
  | { type: 'badges'; badges: readonly { text: string; appearance?: BadgeAppearance }[] }
  | { type: 'status-badge'; status?: Text; status_i18n?: Text; isAutomation?: boolean }
  | { type: 'money'; value?: Count; currencyCode?: Text }
  /** An element that the kind renders itself, such as buttons. */
  | { type: 'element'; element: ReactNode }
  /** A link to another request of the same employee, by its `sequential_id`. */
  | { type: 'linked-request'; sequentialId: number; employeeId: number };

/** One fact of a request: a label, and a value that is rendered by its `type`. */
export type RequestDetailsProperty = Kind & {
  labelKey?: TranslationKey;
  /** A ready label, instead of `labelKey`. */
  label?: string;
  /** Distinguishes rows with equal labels. */
  id?: string;
  /** A warning about the value. */
  warningText?: string;
  isPolicyException?: boolean;
};
