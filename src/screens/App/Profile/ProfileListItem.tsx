/*
 * Renders one row of a profile section: a title with an optional badge and subtitle, and at the
 * end either a switch or an icon. The row keeps no state; the caller supplies the switch value and
 * handles the press.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Badge } from '@/design-system/Badge/Badge';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Switch } from '@/design-system/Switch/Switch';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import type { ProfileItem } from './profileSections';

/**
 * The switch value is required for every row but is read only when trailing is "switch".
 */
type Props = { item: ProfileItem; switchValue: boolean; onPress: () => void };

/**
 * Has an entry for each trailing kind except "switch", which is handled before the lookup. A new
 * kind without an entry here fails type checking.
 */
const TRAILING_ICONS = {
  chevron: IconEnum.ChevronRight,
  externalLink: IconEnum.ArrowUpRightFromSquare,
  logout: IconEnum.ArrowLeftFromBracket,
} as const;

export function ProfileListItem({ item, switchValue, onPress }: Props) {
  const { title, subtitle, badge, trailing, destructive } = item;
  // The row and its switch share one handler, which gets no new value it could rely on, so whoever
  // handles the press has to work out the toggled state. The title may shrink, so a long one is
  // cut off and leaves room for the badge.
  return (
    <Pressable
      // In a row with a switch, screen readers announce only the switch as a control.
      accessibilityRole={trailing === 'switch' ? undefined : 'button'}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        <View style={styles.title}>
          <Typography
            variant="titleSmall"
            appearance={destructive ? 'stateDanger' : 'secondary'}
            numberOfLines={1}
            accessibilityRole="text"
            style={layoutSharedStyles.flexShrink}
          >
            {title}
          </Typography>
          {badge && <Badge variant="secondary" appearance="success" text={badge} />}
        </View>
        {subtitle && (
          <Typography appearance="tertiary" numberOfLines={1}>
            {subtitle}
          </Typography>
        )}
      </View>
      {trailing === 'switch' ? (
        <Switch checked={switchValue} onChange={onPress} accessibilityLabel={title} />
      ) : (
        <Icon
          icon={TRAILING_ICONS[trailing]}
          size={4}
          appearance={destructive ? 'stateDanger' : 'tertiary'}
          flipForRTL
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48, paddingVertical: 8 },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: 2 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
