import { ActivityIndicator } from 'react-native';
import { LoadFailure } from '../../messages/LoadFailure/LoadFailure';

/** The part of a query's result that is used here. */
type Load = { data?: unknown; isLoading: boolean; error: unknown; refetch: () => unknown };

/**
 * Shown by a picker in place of its list while the list is loading or after it has failed to load.
 */
export function getListContent({ data, isLoading, error, refetch }: Load) {
  if (isLoading) return <ActivityIndicator style={{ padding: 32 }} />;
  if (!error || data) return undefined;
  return <LoadFailure isSmall error={error} onRetry={() => void refetch()} />;
}
