import type { QueryParams } from '@/core/http/encodeQuery';

/**
 * For lists in which no kind is chosen. Otherwise they would ask for the kinds that they know, without
 * those that a company made itself.
 */
export const EVERY_KIND: QueryParams = {
  'filter[request_type][]': [],
  'filter[request_type_id][]': [],
};
