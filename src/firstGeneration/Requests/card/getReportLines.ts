import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { t } from '@/i18n/i18n';
import { writeSpendTotal } from '@/requests/lists/RequestsListItem/sharedRowTexts';
import type { RequestDetailRow } from '../../data/requests/RequestDetailRow';

/**
 * The lines of an expense report. They include its title and total, without which several reports
 * of one employee would look alike.
 */
export function getReportLines(item: RequestApprovalItem): RequestDetailRow[] {
  const request = item.request ?? {};
  const { metadata, sequential_id } = request;
  const total = writeSpendTotal({ item, request, currencies: undefined, t });
  return [
    { Icon: 'type', titleI18n: t('requestType'), types: [item.request_type_i18n ?? ''] },
    ...(metadata?.title
      ? [{ Icon: 'title' as const, titleI18n: t('title'), value: metadata.title }]
      : []),
    { Icon: 'banknote', titleI18n: t('label.total'), value: total },
    { Icon: 'number', titleI18n: t('requestID'), value: sequential_id?.toString() ?? '' },
  ];
}
