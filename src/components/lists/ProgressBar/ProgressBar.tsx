import { StyleSheet, View } from 'react-native';

export type BarSegment = { value: number; color: string };

/** A bar divided into coloured segments in proportion to their values. */
export function ProgressBar({ data }: { data: readonly BarSegment[] }) {
  return (
    <View aria-hidden style={styles.bar}>
      {data.map(({ value, color }) => (
        <View key={color} style={{ flex: value, backgroundColor: color }} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 40, borderRadius: 8, overflow: 'hidden' },
});
