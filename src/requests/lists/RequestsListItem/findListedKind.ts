import { assertNever } from '@/core/logging/assertNever';
import { isRequestType } from '@/data/requests/REQUEST_TYPES';
import { findRequestKind, REQUEST_KINDS } from '../../kinds/requestKinds';

/**
 * Returns the kind of a row. An unknown type, which the service may have added later, is reported
 * and has no kind.
 */
export function findListedKind(requestType: string | undefined) {
  if (isRequestType(requestType) || Object.hasOwn(REQUEST_KINDS, requestType ?? '')) {
    return findRequestKind(requestType);
  }
  assertNever(requestType as never);
  return undefined;
}
