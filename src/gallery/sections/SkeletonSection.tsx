/*
 * Draws loading placeholders shaped like list rows, with a round avatar, two text lines and a
 * trailing icon. The button adds one more row per press, which shows how placeholders behave when
 * they appear at different moments.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';

export function SkeletonSection() {
  // Rows are only ever added at the end, so the index is a stable key. Nothing caps the number.
  const [rows, setRows] = useState(2);
  return (
    <View style={{ gap: 12 }}>
      {Array.from({ length: rows }, (_, row) => (
        <Skeleton
          key={row}
          borderRadius="l"
          style={{ flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 }}
        >
          <Skeleton.View borderRadius="full" style={{ width: 40, height: 40 }} />
          <View style={{ flex: 1, gap: 8 }}>
            <Skeleton.TextView typographyVariant="titleMedium" width="50%" />
            <Skeleton.TextView typographyVariant="bodySmall" width="100%" />
          </View>
          <Skeleton.TextView iconSize={5} />
        </Skeleton>
      ))}
      <Button size="s" variant="secondary" text="+" onPress={() => setRows(rows + 1)} />
    </View>
  );
}
