import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';

type Props = {
  /** Of the photo, in points. */
  size?: number;
  /** At the end of the row. */
  children?: ReactNode;
};

/** Stands for somebody who is on their way. */
export const RequestEmployeeCardSkeleton = ({ size = 56, children }: Props) => (
  <View style={styles.row}>
    <Skeleton borderRadius="full" style={{ width: size, height: size }} />
    <View style={styles.texts}>
      <Skeleton typographyVariant="titleSmall" width="50%" borderRadius="l" />
      <Skeleton typographyVariant="bodySmall" borderRadius="l" />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  texts: { flex: 1, gap: 4 },
});
