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
  expired: 'warning',
  removed: 'info',
} as const satisfies Record<keyof typeof DECISION_WORDS, BadgeAppearance>;

/**
 * The status badge of a card. After a decision the new status is shown at the end of its line. The old
 * one keeps its space invisibly, so that the badges beside it and the rows below don't move.
 */
export function DecisionBadge({ children, style }: Props) {
  const { t } = useTranslation();
  const decision = use(DecisionContext);
  if (!decision) return children;
  return (
    <>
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
    </>
  );
}

const styles = StyleSheet.create({
  former: { opacity: 0 },
  place: { position: 'absolute', top: 0, end: 0 },
});
