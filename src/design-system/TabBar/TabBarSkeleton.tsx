import { StyleSheet, View } from 'react-native';
import { Skeleton } from '../Skeleton/Skeleton';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { useTabBarThemedStyles } from './useTabBarThemedStyles';

/** As high as the two tabs that it stands for, so that nothing below them moves when they come. */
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
