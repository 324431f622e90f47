import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';

/** Most answers come sooner: a placeholder for them would only flash. */
const PATIENCE = 300;

/** Stands below a month's name until it is known what stands above its days. */
export function AwaitedDays({ isMonth }: { isMonth: boolean }) {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={isMonth ? styles.month : styles.week}>
      {isLong ? <Skeleton borderRadius="l" style={styles.place} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  month: { height: 260 },
  week: { height: 72 },
  place: { flex: 1, marginHorizontal: 16 },
});
