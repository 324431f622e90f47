import { StyleSheet } from 'react-native';
import { filterCategorySegments } from '@/data/spend/filterCategorySegments';
import type { FilterSegment } from '@/data/spend/filterCounts';
import { Badge } from '@/design-system/Badge/Badge';
import { Button } from '@/design-system/Button/Button';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  value: FilterSegment;
  onChange: (segment: FilterSegment) => void;
  /** The employee's own expenses have only one submitter. */
  isMyExpenses: boolean;
  /** The number of chosen filters in each segment, including those that are not applied yet. */
  segmentCounts: Record<FilterSegment, number>;
};

/** The buttons that switch between the segments of a filter sheet. */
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
