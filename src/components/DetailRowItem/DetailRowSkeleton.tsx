/*
 * Two grey bars at the opposite ends of one row, 30% and 50% wide, hold the place of a label and
 * its value. Both take the `bodyMedium` skeleton style from the hook.
 */
import { StyleSheet } from 'react-native';
import { useSkeletonTextViewStyles } from '@/design-system/layout/useSkeletonTextViewStyles';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';

export function DetailRowSkeleton() {
  const { bodyMedium } = useSkeletonTextViewStyles().themedStyles;
  return (
    <Skeleton style={styles.row}>
      <Skeleton.TextView width="30%" style={bodyMedium} />
      <Skeleton.TextView width="50%" style={bodyMedium} />
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 24 },
});
