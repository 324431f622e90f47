/*
 * Draws the status badge and puts a spinner in place of its icon during loading, while the text
 * stays.
 */
import { ActivityIndicator } from 'react-native';
import { Badge } from '@/design-system/Badge/Badge';
import { getBadgeThemeVariant } from '@/design-system/Badge/badgeText';
import { useBadgeThemedStyles } from '@/design-system/Badge/useBadgeThemedStyles';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import type { FooterBadge } from './getTimeTrackerFooterConfig';

type Props = { badge: FooterBadge; isLoading: boolean };

export function TimeTrackerStatusBadge({ badge, isLoading }: Props) {
  const { themedStyles } = useBadgeThemedStyles();
  const { text, appearance, icon } = badge;
  // The spinner doesn't get the badge's icon style by itself, so its colour is looked up here. The
  // variant has to match the one passed to the badge below.
  const { color } = themedStyles[`${getBadgeThemeVariant('secondary', appearance)}Icon`];
  return (
    <Badge
      variant="secondary"
      appearance={appearance}
      text={text}
      iconLeading={isLoading ? undefined : icon}
      childrenLeading={
        isLoading && <ActivityIndicator color={color} size={themedStyles.mIcon.fontSize} />
      }
      style={layoutSharedStyles.flexShrink}
    />
  );
}
