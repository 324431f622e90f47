import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';

export type SectionHeaderProps = {
  title: string;
  badge?: ReactNode;
  /** Opens the complete list. */
  onTitlePress: () => void;
  /**
   * True while a section above may still appear or disappear. The button is hidden meanwhile,
   * because it may move.
   */
  isAwaited: boolean;
};

export function SectionHeader({ title, badge, onTitlePress, isAwaited }: SectionHeaderProps) {
  return (
    <View style={styles.header}>
      <Typography variant="titleMedium" numberOfLines={1} style={styles.title}>
        {title}
      </Typography>
      {badge}
      <Button
        variant="tertiary"
        iconLeading={IconEnum.ChevronRight}
        flipIconLeadingForRTL
        accessibilityLabel={title}
        onPress={onTitlePress}
        disabled={isAwaited}
        style={[styles.more, isAwaited && styles.awaited]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingStart: layoutPadding,
    // The arrow has a margin of its own, so that it ends in line with the cards.
    paddingEnd: 4,
    marginBottom: 4,
  },
  title: { flexShrink: 1 },
  more: { marginStart: 'auto' },
  awaited: { opacity: 0, pointerEvents: 'none' },
});
