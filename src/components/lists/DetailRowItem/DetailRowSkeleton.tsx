import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';

export const DetailRowSkeleton = () => (
  <View style={styles.row}>
    <Skeleton typographyVariant="bodyMedium" borderRadius="l" style={styles.title} />
    <Skeleton typographyVariant="bodyMedium" borderRadius="l" style={styles.value} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 24 },
  title: { width: '30%' },
  value: { width: '40%' },
});
