/*
 * Draws the common row of both inbox lists: unread dot, title, timestamp, chip and arrow. It holds
 * no state and fetches nothing; `AnnouncementListItem` and `NotificationListItem` prepare the
 * texts and decide what a press does. Parts whose value is empty are left out, so callers needn't
 * choose between layouts.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { UnreadDot } from '@/components/lists/UnreadDot/UnreadDot';
import { Badge, type BadgeProps } from '@/design-system/Badge/Badge';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { Separator } from '@/design-system/Separator/Separator';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';

type Props = {
  /**
   * The separator sits above a row and the first row has none, so five rows get four lines.
   */
  isFirst: boolean;
  /**
   * Adds both the dot and the tinted background.
   */
  isUnread: boolean;
  /**
   * Shown as plain text and cut off after two lines, so markup has to be removed by the caller.
   */
  title: string;
  /**
   * An empty string leaves out the whole line.
   */
  timestamp: string;
  /**
   * Without it there is no badge, and the chip's appearance and icon have no effect.
   */
  chipText?: string;
  chipAppearance?: BadgeProps['appearance'];
  chipIconLeading?: string;
  /** Shown beside the chip. */
  trailing?: ReactNode;
  /** Shows an arrow, which says that a press opens another screen. */
  leadsOn?: boolean;
  /**
   * Runs on every press, also when `leadsOn` is false: that flag only hides the arrow.
   */
  onPress: () => void;
};

/** A notification or an announcement in the inbox. */
export function InboxListRow({
  isFirst,
  isUnread,
  title,
  timestamp,
  chipText,
  chipAppearance = 'info',
  chipIconLeading,
  trailing,
  leadsOn = true,
  onPress,
}: Props) {
  // The chip line appears when there is a chip text or a `trailing` element. An element counts
  // even if it renders nothing, so callers pass null when they have nothing to show there.
  return (
    <View>
      {isFirst ? null : <Separator />}
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={({ pressed }) => [styles.row, isUnread && styles.unread, pressed && styles.pressed]}
      >
        <View style={styles.texts}>
          <View style={styles.head}>
            {isUnread ? <UnreadDot /> : null}
            <Typography
              variant="titleSmall"
              appearance="secondary"
              numberOfLines={2}
              accessibilityRole="text"
              style={layoutSharedStyles.flexShrink}
            >
              {title}
            </Typography>
          </View>
          {timestamp ? (
            <Typography variant="bodySmall" appearance="tertiary">
              {timestamp}
            </Typography>
          ) : null}
          {chipText || trailing ? (
            <View style={styles.chips}>
              {chipText ? (
                <Badge
                  variant="secondary"
                  appearance={chipAppearance}
                  text={chipText}
                  iconLeading={chipIconLeading}
                />
              ) : null}
              {trailing}
            </View>
          ) : null}
        </View>
        {leadsOn ? (
          <Icon icon={IconEnum.ChevronRight} size={4} appearance="tertiary" flipForRTL />
        ) : null}
      </Pressable>
    </View>
  );
}

/**
 * `texts` takes the width that the arrow leaves. The margin of `chips` adds to the gap of `texts`,
 * which puts the chips 4 + 4 = 8 below the line above them.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: layoutPadding,
    paddingVertical: 12,
  },
  unread: { backgroundColor: appColors.INFO_BG_COLOR },
  pressed: { opacity: 0.85 },
  texts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', gap: 8 },
  chips: { flexDirection: 'row', gap: 4, marginTop: 4 },
});
