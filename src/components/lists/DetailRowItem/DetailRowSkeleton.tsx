/*
 * Draws two bars at opposite ends of each line, 30% and 40% wide, where label and value will
 * stand. The last row also has `FACT_GAP` below it, unlike a `DetailRowItem` with `isLast`.
 */
import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { FACT_GAP } from '../FactRow/FactRow';

export const DetailRowSkeleton = () => (
  <View style={styles.row}>
    <Skeleton typographyVariant="bodyMedium" borderRadius="l" style={styles.title} />
    <Skeleton typographyVariant="bodyMedium" borderRadius="l" style={styles.value} />
  </View>
);

/** Placeholders for `DetailRowItem`s while they load. */
export const DetailRowSkeletons = ({ rows = 8 }: { rows?: number }) =>
  Array.from({ length: rows }, (_, index) => <DetailRowSkeleton key={index} />);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: FACT_GAP },
  title: { width: '30%' },
  value: { width: '40%' },
});
