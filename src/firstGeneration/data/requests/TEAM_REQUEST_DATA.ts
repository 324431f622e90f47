/*
 * Builds the sections of a sheet for choosing a request kind from the shared facts about kinds.
 * `listSection` filters those facts by section name, once per section while the module loads, so a
 * kind turns up here through its facts and not through an edit of the list below.
 */
import { listKinds } from '@/data/requests/listKinds';
import type { RequestKindFacts } from '@/data/requests/REQUEST_KIND_FACTS';
import type { RequestKindItem } from '@/data/requests/RequestKindItem';
import type { TranslationKey } from '@/i18n/i18n';

export type RequestKindSection = {
  title: TranslationKey;
  icon: 'clock' | 'calendar_icon' | 'finance_icon' | 'mail_icon';
  isNewSection?: boolean;
  requests: readonly RequestKindItem[];
};

/**
 * A kind of another section, or one without a `choice`, yields a falsy value in place of an item.
 */
const listSection = (name: RequestKindFacts['section']) =>
  listKinds<RequestKindItem>(
    (check, { section, choice }) =>
      section === name &&
      choice && [{ check, icon: choice.icon, label: choice.name, isChecked: false }],
  );

/**
 * The kinds of request that the first generation's sheet for a new request offers. Not to be
 * mutated.
 */
export const TEAM_REQUEST_DATA: readonly RequestKindSection[] = [
  {
    title: 'label.earned_salary',
    icon: 'clock',
    isNewSection: true,
    requests: listSection('wages'),
  },
  { title: 'attendance', icon: 'calendar_icon', requests: listSection('attendance') },
  { title: 'finance', icon: 'finance_icon', requests: listSection('finance') },
  { title: 'hr', icon: 'mail_icon', requests: listSection('hr') },
];
