import type { QueryParams } from '@/core/http/encodeQuery';
import { type Lookups, useLookup } from '@/data/profile/useLookup';
import { getListContent } from './getListContent';

/** What a picker offers from one of the service's lists; it says itself that the list is missing. */
export function useLookupOptions<Name extends keyof Lookups>(
  name: Name,
  params?: QueryParams,
  options?: { enabled?: boolean },
) {
  const query = useLookup(name, params, options);
  return { items: query.data, listContent: getListContent(query) };
}
