import type { Translate } from '@/i18n/i18n';

export type DocumentTabId = 'Employee' | 'Company';

export const getDocumentTabs = (t: Translate): { id: DocumentTabId; label: string }[] => [
  { id: 'Employee', label: t('label.employee') },
  { id: 'Company', label: t('label.company') },
];
