import type { RequestDetails } from './RequestDetails';

/**
 * The record with the facts of a request's kind: for a cancellation the request that it would
 * cancel. Header, status and the viewer's rights stay with the record itself. `Facts` are the fields
 * that the kind adds.
 */
export function getRequestSource<Facts extends object = object>(
  details: RequestDetails,
): Omit<RequestDetails, keyof Facts> & Partial<Facts> {
  const source = details.is_cancellation_request ? (details.request ?? details) : details;
  return source as Omit<RequestDetails, keyof Facts> & Partial<Facts>;
}
