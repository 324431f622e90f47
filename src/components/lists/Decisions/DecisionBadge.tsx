import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge, type BadgeProps } from '@/design-system/Badge/Badge';
import type { BadgeAppearance } from '@/design-system/Badge/badgeText';
import { useTranslation } from '@/i18n/useTranslation';
import { DecisionContext } from './DecidedCell';
import { DECISION_WORDS } from './DecisionFoot';

type Props = {
  /** The badge with the status before the decision. */
  children: ReactNode;
  style?: BadgeProps['style'];
};

const APPEARANCES = {
  approved: 'success',
  rejected: 'danger',
  returned: 'warning',
  cancelled: 'info',
  removed: 'info',
} as const satisfies Record<keyof typeof DECISION_WORDS, BadgeAppearance>;

/**
 * The status badge of a card. After a decision it shows the new status in the space of the old one,
 * so that the badges beside it and the rows below don't move.
 */
export function DecisionBadge({ children, style }: Props) {
  const { t } = useTranslation();
  const decision = use(DecisionContext);
  if (!decision) return children;
  return (
    <View>
      <View aria-hidden style={styles.former}>
        {children}
      </View>
      <View style={styles.place}>
        <Badge
          text={t(DECISION_WORDS[decision].text)}
          appearance={APPEARANCES[decision]}
          style={style}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  former: { opacity: 0 },
  // A longer text extends into the free space before the badge.
  place: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: -80,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
  },
});
