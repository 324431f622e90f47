import type { ReactNode } from 'react';
import { assertNever } from '@/core/logging/assertNever';
import type { FinanceCurrency } from '@/data/finance/currencyQueries';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { type Translate, t as translate } from '@/i18n/i18n';
import { findRequestKind } from '../../kinds/requestKinds';

/** What a row says first of its request. */
export function getRequestItemKeyInfo(
  item: RequestApprovalItem,
  currencies: readonly FinanceCurrency[] | undefined,
  t: Translate = translate,
): ReactNode {
  const request = item.request ?? {};
  const kind = findRequestKind(item.request_type);
  if (!kind) assertNever(item.request_type as never);
  return kind?.keyInfo?.({ item, request, currencies, t }) || request.reason || item.time;
}
