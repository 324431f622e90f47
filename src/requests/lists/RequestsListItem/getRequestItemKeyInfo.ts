import type { ReactNode } from 'react';
import type { FinanceCurrency } from '@/data/finance/currencyQueries';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { type Translate, t as translate } from '@/i18n/i18n';
import { findListedKind } from './findListedKind';

/** Returns the first text of a row, the most important fact about the request. */
export function getRequestItemKeyInfo(
  item: RequestApprovalItem,
  currencies: readonly FinanceCurrency[] | undefined,
  t: Translate = translate,
): ReactNode {
  const request = item.request ?? {};
  const tell = findListedKind(item.request_type)?.keyInfo;
  return tell?.({ item, request, currencies, t }) || request.reason || item.time;
}
