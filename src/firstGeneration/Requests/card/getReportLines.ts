/*
 * Puts the facts from getReportFacts between the request's type and its number; these two lines
 * stay in the list with an empty text when their data is missing.
 */
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { t } from '@/i18n/i18n';
import type { RequestDetailRow } from '../../data/requests/RequestDetailRow';
import { getReportFacts } from '../../widgets/RequestRows/getReportFacts';

export const getReportLines = (item: RequestApprovalItem): RequestDetailRow[] => [
  { Icon: 'type', titleI18n: t('requestType'), types: [item.request_type_i18n ?? ''] },
  ...getReportFacts(item),
  {
    Icon: 'number',
    titleI18n: t('requestID'),
    value: item.request?.sequential_id?.toString() ?? '',
  },
];
