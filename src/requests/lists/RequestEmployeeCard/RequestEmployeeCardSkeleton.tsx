import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';

type Props = {
  /** Size of the photo, in points. */
  size?: number;
  /** Shown at the end of the row. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Placeholder of a `RequestEmployeeCard` while its employee is loading. */
export const RequestEmployeeCardSkeleton = ({ size = 56, children, containerStyle }: Props) => (
  <View style={[styles.row, containerStyle]}>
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
