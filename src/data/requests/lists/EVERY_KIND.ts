import type { QueryParams } from '@/core/http/encodeQuery';

/**
 * The query for lists without a chosen kind of request. Without these empty filters, the list would
 * request only the kinds that the client knows, and miss those that the company has defined itself.
 */
export const EVERY_KIND: QueryParams = {
  'filter[request_type][]': [],
  'filter[request_type_id][]': [],
};
