import { ActivityIndicator } from 'react-native';
import { LoadFailure } from '../../messages/LoadFailure/LoadFailure';

/** As a query of the server-state cache tells it. */
type Load = { data?: unknown; isLoading: boolean; error: unknown; refetch: () => unknown };

/** What a picker shows instead of its list while there is none: that it comes, or why it doesn't. */
export function getListContent({ data, isLoading, error, refetch }: Load) {
  if (isLoading) return <ActivityIndicator style={{ padding: 32 }} />;
  if (!error || data) return undefined;
  return <LoadFailure isSmall error={error} onRetry={() => void refetch()} />;
}
