import { type Translate, t as translate } from '@/i18n/i18n';

export type LeaveTabId = 'all' | 'current' | 'history';

export type LeaveTab = {
  id: LeaveTabId;
  label: string;
  /** As wide as its text instead of sharing the width. */
  hug?: boolean;
};

export const getLeaveTabs = (t: Translate = translate): LeaveTab[] => [
  { id: 'all', label: t('all') },
  { id: 'current', label: t('current_and_scheduled'), hug: true },
  { id: 'history', label: t('history') },
];
