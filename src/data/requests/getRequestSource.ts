import type { RequestDetails } from './RequestDetails';

/**
 * Returns the record with the fields (`Facts`) of a request's kind. For a cancellation, these are
 * the fields of the request to be cancelled, which the service sends in that request or in the
 * cancellation itself. Header, status and the viewer's permissions have to be read from `details`.
 */
export function getRequestSource<Facts extends object = object>(
  details: RequestDetails,
): Omit<RequestDetails, keyof Facts> & Partial<Facts> {
  const { request, is_cancellation_request, ...own } = details;
  const source = is_cancellation_request ? { ...own, ...request } : details;
  return source as Omit<RequestDetails, keyof Facts> & Partial<Facts>;
}
