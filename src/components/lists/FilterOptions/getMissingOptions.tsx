import { ActivityIndicator } from 'react-native';
import { LoadFailure } from '../../messages/LoadFailure/LoadFailure';

type OptionsQuery = {
  isLoading: boolean;
  isLoadingError: boolean;
  error: unknown;
  refetch: () => unknown;
};

/** What stands for options that aren't there yet, or could not be loaded. */
export function getMissingOptions({ isLoading, isLoadingError, error, refetch }: OptionsQuery) {
  if (isLoading) return <ActivityIndicator size="large" style={{ marginTop: 32 }} />;
  if (!isLoadingError) return undefined;
  return <LoadFailure isSmall error={error} onRetry={() => void refetch()} />;
}
