import { StyleSheet } from 'react-native';
import { filterCategorySegments } from '@/data/spend/filterCategorySegments';
import type { FilterSegment } from '@/data/spend/filterCounts';
import { Badge } from '@/design-system/Badge/Badge';
import { Button } from '@/design-system/Button/Button';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  value: FilterSegment;
  onChange: (segment: FilterSegment) => void;
  /** One's own expenses have one submitter. */
  isMyExpenses: boolean;
  /** How much is chosen in each, applied or not. */
  segmentCounts: Record<FilterSegment, number>;
};

/** The parts of a filter sheet. */
export function FilterSegmentPill({ value, onChange, isMyExpenses, segmentCounts }: Props) {
  const { t } = useTranslation();
  return filterCategorySegments
    .filter(({ key }) => key !== 'submitter' || !isMyExpenses)
    .map(({ key, label }) => (
      <Button
        key={key}
        text={t(label)}
        variant={key === value ? 'primary' : 'secondary'}
        accessibilityState={{ selected: key === value }}
        onPress={() => onChange(key)}
        style={styles.pill}
      >
        {segmentCounts[key] > 0 ? <Badge size="s" text={segmentCounts[key]} /> : null}
      </Button>
    ));
}

const styles = StyleSheet.create({ pill: { flexGrow: 1 } });
