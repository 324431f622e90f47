import type { Translate, TranslationKey } from '@/i18n/i18n';

export const TASK_STATUS_LABEL_KEY: Partial<Record<string, TranslationKey>> = {
  pending: 'status.pending',
  completed: 'status.completed',
  rejected: 'status.rejected',
};

/** What isn't known is shown as the service wrote it. */
export function getTaskStatusLabel(status: string | null | undefined, t: Translate) {
  const key = TASK_STATUS_LABEL_KEY[status?.toLowerCase() ?? ''];
  return key ? t(key) : status;
}
