import { type Translate, t as translate } from '@/i18n/i18n';

export type LeaveTabId = 'all' | 'current' | 'history';

export type LeaveTab = {
  id: LeaveTabId;
  label: string;
  /** Makes the tab as wide as its text; the other tabs share the remaining width. */
  hug?: boolean;
};

export const getLeaveTabs = (t: Translate = translate): LeaveTab[] => [
  { id: 'all', label: t('all') },
  { id: 'current', label: t('current_and_scheduled'), hug: true },
  { id: 'history', label: t('history') },
];
