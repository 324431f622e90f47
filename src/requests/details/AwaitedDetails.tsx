/*
 * Draws the grey outline of a request while it loads: an optional tab bar, then the employee card,
 * a separator and rows of facts. It reads no request data, so the caller has to say whether the
 * kind has tabs.
 */
import { StyleSheet, View } from 'react-native';
import { DetailRowSkeletons } from '@/components/lists/DetailRowItem/DetailRowSkeleton';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Separator } from '@/design-system/Separator/Separator';
import { TabBarSkeleton } from '@/design-system/TabBar/TabBarSkeleton';
import { RequestEmployeeCardSkeleton } from '../lists/RequestEmployeeCard/RequestEmployeeCardSkeleton';

/** Placeholder with the layout of a loaded request, so that nothing moves when it has loaded. */
export const AwaitedDetails = ({ hasTabs }: { hasTabs: boolean }) => (
  <View aria-busy style={styles.screen}>
    {hasTabs ? <TabBarSkeleton /> : null}
    <View style={styles.summary}>
      <RequestEmployeeCardSkeleton containerStyle={styles.person} />
      <Separator />
      <View>
        <DetailRowSkeletons />
      </View>
    </View>
  </View>
);

/**
 * Rows that don't fit on the screen are cut off, as this view doesn't scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  person: { paddingVertical: 0 },
  summary: { gap: 16, padding: layoutPadding },
});
