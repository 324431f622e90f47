import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/Loader/Loader';
import { LoadFailure } from '@/components/LoadFailure/LoadFailure';

type Props<Data> = {
  query: { data: Data | undefined; error: unknown; refetch: () => unknown };
  children: (data: Data) => ReactNode;
};

/** A part of the screen that waits for its data, or says why there is none. */
export function LoadedPart<Data>({ query: { data, error, refetch }, children }: Props<Data>) {
  if (data !== undefined) return children(data);
  if (error) return <LoadFailure error={error} onRetry={() => void refetch()} />;
  return (
    <View style={styles.wait}>
      <Loader />
    </View>
  );
}

const styles = StyleSheet.create({ wait: { padding: 48, alignItems: 'center' } });
