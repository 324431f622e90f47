/*
 * Pairs each tab id with its label. The default translator serves callers that have no `t` from
 * the hook.
 */
import { type Translate, t as translate } from '@/i18n/i18n';

export type DocumentTabId = 'Employee' | 'Company';

export const getDocumentTabs = (
  t: Translate = translate,
): { id: DocumentTabId; label: string }[] => [
  { id: 'Employee', label: t('label.employee') },
  { id: 'Company', label: t('label.company') },
];
