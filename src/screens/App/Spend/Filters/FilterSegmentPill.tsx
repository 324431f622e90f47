import { StyleSheet } from 'react-native';
import type { FilterSegment } from '@/data/spend/filterCounts';
import { Badge } from '@/design-system/Badge/Badge';
import { Button } from '@/design-system/Button/Button';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';

const LABELS: Record<FilterSegment, TranslationKey> = {
  status: 'spend.label.status',
  details: 'spend.label.details',
  submitter: 'spend.set_up_invoice_management.permissions.access_invoice_management.submitter',
  sort: 'spend.label.sort',
};

type Props = {
  segments: readonly FilterSegment[];
  value: FilterSegment;
  onChange: (segment: FilterSegment) => void;
  /** How much is chosen in each, applied or not. */
  segmentCounts: Record<FilterSegment, number>;
};

/** The parts of a filter sheet. */
export function FilterSegmentPill({ segments, value, onChange, segmentCounts }: Props) {
  const { t } = useTranslation();
  return segments.map((segment) => (
    <Button
      key={segment}
      text={t(LABELS[segment])}
      variant={segment === value ? 'primary' : 'secondary'}
      accessibilityState={{ selected: segment === value }}
      onPress={() => onChange(segment)}
      style={styles.pill}
    >
      {segmentCounts[segment] > 0 ? <Badge size="s" text={segmentCounts[segment]} /> : null}
    </Button>
  ));
}

const styles = StyleSheet.create({ pill: { flexGrow: 1 } });
