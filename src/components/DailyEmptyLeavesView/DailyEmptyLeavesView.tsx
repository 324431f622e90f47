/*
 * Centres one picture in whatever space its parent gives it, the Arabic or the English version by
 * `direction.isRTL`, which is read again at each render.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { direction } from '@/platform/direction';

/** Nobody is away. */
export function DailyEmptyLeavesView() {
  return (
    <View style={styles.place}>
      <Picture source={direction.isRTL ? images.todayInsightAR : images.todayInsightEN} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
});
