import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '../Loader/Loader';
import { LoadFailure } from '../LoadFailure/LoadFailure';

type Props<Data> = {
  query: { data: Data | null | undefined; error: unknown; refetch: () => unknown };
  /** Test ID of the loading spinner. */
  testID?: string;
  children: (data: Data) => ReactNode;
};

/** A part of a screen with its own query: shows a spinner, then the content or the error. */
export function LoadedPart<Data>({
  query: { data, error, refetch },
  testID,
  children,
}: Props<Data>) {
  if (data !== undefined && data !== null) return children(data);
  // `null` means that the service has no such record.
  if (error || data === null) return <LoadFailure error={error} onRetry={() => void refetch()} />;
  return (
    <View testID={testID} style={styles.wait}>
      <Loader />
    </View>
  );
}

const styles = StyleSheet.create({ wait: { padding: 48, alignItems: 'center' } });
