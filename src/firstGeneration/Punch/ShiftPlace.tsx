import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';

/** The address at which a shift is worked. */
export function ShiftPlace({ address }: { address: string | null | undefined }) {
  return (
    <View style={styles.place}>
      <Icon icon={IconEnum.LocationDot} size={4} />
      <Typography variant="titleSmall" numberOfLines={1} style={layoutSharedStyles.flexShrink}>
        {address}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
