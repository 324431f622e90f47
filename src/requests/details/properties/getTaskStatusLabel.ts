import type { Translate, TranslationKey } from '@/i18n/i18n';

export const TASK_STATUS_LABEL_KEY: Partial<Record<string, TranslationKey>> = {
  pending: 'status.pending',
  completed: 'status.completed',
  rejected: 'status.rejected',
};

/** Translates the status of a task. An unknown status is shown as the service sent it. */
export function getTaskStatusLabel(status: string | null | undefined, t: Translate) {
  const key = TASK_STATUS_LABEL_KEY[status?.toLowerCase() ?? ''];
  return key ? t(key) : status;
}
