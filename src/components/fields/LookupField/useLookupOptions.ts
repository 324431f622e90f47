import type { QueryParams } from '@/core/http/encodeQuery';
import { type Lookups, useLookup } from '@/data/profile/useLookup';
import { getListContent } from './getListContent';

/**
 * Props of a picker for one of the service's lists, including those that show that it couldn't be
 * loaded.
 */
export function useLookupOptions<Name extends keyof Lookups>(
  name: Name,
  params?: QueryParams,
  options?: { enabled?: boolean },
) {
  const query = useLookup(name, params, options);
  // A list that still waits for its filter isn't empty.
  const listContent = getListContent({ ...query, isLoading: query.isPending });
  return { items: query.data, listContent };
}
