/*
 * Provides a settings row with a label and a checkbox, and a placeholder of the same layout for
 * loading. The row is controlled: it reports the wanted value through onChange and changes only
 * when the parent passes a new one.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Checkbox } from '@/design-system/Checkbox/Checkbox';
import { useSkeletonTextViewStyles } from '@/design-system/layout/useSkeletonTextViewStyles';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import type { SkeletonWidth } from '@/design-system/Skeleton/skeletonStyles';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';

type Props = { label: string; value: boolean; onChange: (value: boolean) => void };

/**
 * Pressing the label reports the opposite of the current value, so it has the same effect as the
 * checkbox and enlarges the touch area.
 */
export function QuickActionsSettingsItem({ label, value, onChange }: Props) {
  return (
    <View style={styles.row}>
      {/* Hidden from keyboards and screen readers, which use the checkbox beside it. */}
      <Pressable
        aria-hidden
        tabIndex={-1}
        onPress={() => onChange(!value)}
        style={({ pressed }) => [styles.label, pressed && styles.pressed]}
      >
        <Typography variant="titleMedium" appearance="secondary">
          {label}
        </Typography>
      </Pressable>
      <Checkbox checked={value} onChange={onChange} accessibilityLabel={label} />
    </View>
  );
}

/**
 * Uses the row and label styles of the real item, so the list keeps its layout when the data
 * arrives. The checkbox is disabled, as there is nothing to choose yet.
 */
export function QuickActionsSettingsItemSkeleton({ width = '50%' }: { width?: SkeletonWidth }) {
  // Gives the bar the text style measurements of the label it stands in for.
  const lines = useSkeletonTextViewStyles().themedStyles;
  return (
    <View style={styles.row}>
      <View style={[layoutSharedStyles.flex, styles.label]}>
        <Skeleton borderRadius="l" width={width} style={lines.titleMedium} />
      </View>
      <Checkbox disabled />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, paddingVertical: 8 },
  pressed: { opacity: 0.7 },
});
