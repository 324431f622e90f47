import type { FinanceCurrency } from '@/data/finance/currencyQueries';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { type Translate, t as translate } from '@/i18n/i18n';
import { findListedKind } from './findListedKind';

/** Returns the second text of a row; nothing if the first one says everything. */
export function getRequestItemAdditionalInfo(
  item: RequestApprovalItem,
  currencies: readonly FinanceCurrency[] | undefined,
  t: Translate = translate,
): string {
  const tell = findListedKind(item.request_type)?.additionalInfo;
  return tell?.({ item, request: item.request ?? {}, currencies, t }) ?? '';
}
