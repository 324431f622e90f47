import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '../Loader/Loader';
import { LoadFailure } from '../LoadFailure/LoadFailure';

type Props<Data> = {
  query: { data: Data | null | undefined; error: unknown; refetch: () => unknown };
  /** Of what turns while it waits. */
  testID?: string;
  children: (data: Data) => ReactNode;
};

/** A part of the screen that waits for its data, or says why there is none. */
export function LoadedPart<Data>({
  query: { data, error, refetch },
  testID,
  children,
}: Props<Data>) {
  if (data !== undefined && data !== null) return children(data);
  // The service answers without a record when there is none.
  if (error || data === null) return <LoadFailure error={error} onRetry={() => void refetch()} />;
  return (
    <View testID={testID} style={styles.wait}>
      <Loader />
    </View>
  );
}

const styles = StyleSheet.create({ wait: { padding: 48, alignItems: 'center' } });
