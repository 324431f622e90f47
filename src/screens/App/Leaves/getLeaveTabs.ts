import type { Translate } from '@/i18n/i18n';

export type LeaveTabId = 'all' | 'current' | 'history';

export const getLeaveTabs = (t: Translate): { id: LeaveTabId; label: string; hug?: boolean }[] => [
  { id: 'all', label: t('all') },
  { id: 'current', label: t('current_and_scheduled'), hug: true },
  { id: 'history', label: t('history') },
];
