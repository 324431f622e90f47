import { StyleSheet, View } from 'react-native';
import { Skeleton } from '../Skeleton/Skeleton';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { useTabBarThemedStyles } from './useTabBarThemedStyles';

/**
 * Placeholder for a tab bar with two tabs, of the same height, so that the content below doesn't
 * move.
 */
export function TabBarSkeleton() {
  const { themedStyles } = useTabBarThemedStyles();
  const tab = (
    <View style={[layoutSharedStyles.flex, layoutSharedStyles.rowFullCenter, themedStyles.item]}>
      <Skeleton typographyVariant="labelMedium" borderRadius="l" style={styles.label} />
    </View>
  );
  return (
    <View style={[layoutSharedStyles.row, themedStyles.track]}>
      {tab}
      {tab}
    </View>
  );
}

const styles = StyleSheet.create({ label: { width: '60%' } });
