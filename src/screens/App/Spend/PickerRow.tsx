import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';

type Props = {
  title: ReactNode;
  detail: ReactNode;
  onPress: () => void;
  /**
   * The checkbox or radio button at the end of the row, which screen readers use instead of the
   * row.
   */
  children: ReactNode;
};

/** One row in a list from which something is picked. */
export const PickerRow = ({ title, detail, onPress, children }: Props) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.row}>
    <View style={[layoutSharedStyles.flex, layoutSharedStyles.gap4]}>
      <Typography variant="titleSmall" appearance="secondary" numberOfLines={1}>
        {title}
      </Typography>
      <Typography variant="bodySmall" appearance="tertiary" numberOfLines={1}>
        {detail}
      </Typography>
    </View>
    {children}
  </Pressable>
);

/** Placeholder for a row that is loading. */
export const PickerRowSkeleton = () => (
  <View style={styles.awaited}>
    <Skeleton typographyVariant="titleSmall" borderRadius="l" width="50%" />
    <Skeleton typographyVariant="bodySmall" borderRadius="l" width="20%" />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64 },
  awaited: { minHeight: 64, justifyContent: 'center', gap: 4 },
});
