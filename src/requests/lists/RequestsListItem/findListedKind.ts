import { assertNever } from '@/core/logging/assertNever';
import { isRequestType } from '@/data/requests/REQUEST_TYPES';
import { findRequestKind, REQUEST_KINDS } from '../../kinds/requestKinds';

/** The kind of a row. A name that the service added later is reported, and taken for no other kind. */
export function findListedKind(requestType: string | undefined) {
  if (isRequestType(requestType) || Object.hasOwn(REQUEST_KINDS, requestType ?? '')) {
    return findRequestKind(requestType);
  }
  assertNever(requestType as never);
  return undefined;
}
