import type { RequestDetails } from './RequestDetails';

/**
 * The record with the facts of a request's kind: for a cancellation those of the request that it
 * would cancel, which stand on that one or on the cancellation itself. Header, status and the
 * viewer's rights stay with the record. `Facts` are the fields that the kind adds.
 */
export function getRequestSource<Facts extends object = object>(
  details: RequestDetails,
): Omit<RequestDetails, keyof Facts> & Partial<Facts> {
  const { request, is_cancellation_request, ...own } = details;
  const source = is_cancellation_request ? { ...own, ...request } : details;
  return source as Omit<RequestDetails, keyof Facts> & Partial<Facts>;
}
