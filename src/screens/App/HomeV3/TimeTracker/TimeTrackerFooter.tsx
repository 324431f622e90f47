/*
 * Lays out the status badge and an optional link in one row. A press hands the action named in the
 * config to the caller, which decides what happens.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { layoutPadding, UXTapZone } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { Pressable } from '@/platform/pressable';
import type { FooterAction, TimeTrackerFooterConfig } from './getTimeTrackerFooterConfig';
import { TimeTrackerStatusBadge } from './TimeTrackerStatusBadge';

type Props = {
  /**
   * The link may be missing, and so may the badge's action.
   */
  config: TimeTrackerFooterConfig;
  isLoading: boolean;
  /**
   * Both callbacks take the same kind of action, but are kept apart so that the caller can track
   * each under its own event.
   */
  onStatusPress: (action: FooterAction) => void;
  onLinkPress: (action: FooterAction) => void;
};

/** Shows where the employee is, with a link to the places where punching is allowed. */
export function TimeTrackerFooter({ config, isLoading, onStatusPress, onLinkPress }: Props) {
  const { badge, link } = config;
  // Without an action the badge is plain information: it has no button role and can't be pressed.
  const { action } = badge;
  // Colours the link's icon and text alike.
  const appearance = link?.isDanger ? 'stateDanger' : 'primary';
  // The hit slop extends the touch area beyond what is drawn, since badge and link are both small.
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole={action && 'button'}
        disabled={!action}
        hitSlop={UXTapZone}
        onPress={() => action && onStatusPress(action)}
        style={({ pressed }) => [styles.status, pressed && styles.pressed]}
      >
        <TimeTrackerStatusBadge badge={badge} isLoading={isLoading} />
      </Pressable>
      {link && (
        <Pressable
          accessibilityRole="button"
          hitSlop={UXTapZone}
          onPress={() => onLinkPress(link.action)}
          style={({ pressed }) => [styles.link, pressed && styles.pressed]}
        >
          <Icon icon={link.icon} size={4} appearance={appearance} />
          <Typography variant="labelMedium" appearance={appearance} numberOfLines={1}>
            {link.text}
          </Typography>
        </Pressable>
      )}
    </View>
  );
}

/**
 * Children don't shrink by default in React Native, so `status` has to ask for it. The badge
 * inside sets the same, otherwise its text would overflow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 16,
    paddingTop: 16,
    paddingHorizontal: layoutPadding,
    borderTopWidth: 1,
    borderColor: '#00000014',
  },
  // A long address has to shrink, the link always has its full width.
  status: { flexDirection: 'row', flexShrink: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  pressed: { opacity: 0.7 },
});
