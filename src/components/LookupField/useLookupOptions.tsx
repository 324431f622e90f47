import { ActivityIndicator } from 'react-native';
import type { QueryParams } from '@/core/http/encodeQuery';
import { type Lookups, useLookup } from '@/data/profile/useLookup';
import { LoadFailure } from '../LoadFailure/LoadFailure';

/** What a picker offers from one of the service's lists; it says itself that the list is missing. */
export function useLookupOptions<Name extends keyof Lookups>(
  name: Name,
  params?: QueryParams,
  options?: { enabled?: boolean },
) {
  const { data, isLoading, error, refetch } = useLookup(name, params, options);
  const failure =
    error && !data ? (
      <LoadFailure isSmall error={error} onRetry={() => void refetch()} />
    ) : undefined;
  return {
    items: data,
    listContent: isLoading ? <ActivityIndicator style={{ padding: 32 }} /> : failure,
  };
}
