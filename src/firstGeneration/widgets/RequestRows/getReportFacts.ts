import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { t } from '@/i18n/i18n';
import { writeSpendTotal } from '@/requests/lists/RequestsListItem/sharedRowTexts';
import type { RequestDetailRow } from '../../data/requests/RequestDetailRow';

/** Title and total of an expense report. Without them, several reports of one employee look alike. */
export function getReportFacts(item: RequestApprovalItem): RequestDetailRow[] {
  const request = item.request ?? {};
  const title = request.metadata?.title;
  const total = writeSpendTotal({ item, request, currencies: undefined, t });
  return [
    ...(title ? [{ Icon: 'title' as const, titleI18n: t('title'), value: title }] : []),
    { Icon: 'banknote', titleI18n: t('label.total'), value: total },
  ];
}
