import { type Control, type FieldPath, type FieldValues, useWatch } from 'react-hook-form';
import { Badge } from '@/design-system/Badge/Badge';
import { Button, type ButtonProps } from '@/design-system/Button/Button';
import { getActiveFiltersCount } from '@/utils/getActiveFiltersCount';

type Props<Values extends FieldValues> = Omit<ButtonProps, 'children' | 'variant'> & {
  control: Control<Values>;
  /** The form field whose chosen options are counted, applied or not. */
  fieldPath: FieldPath<Values>;
  active: boolean;
  hideCountBadge?: boolean;
};

/** Opens one category of a filter and shows how many of its options are chosen. */
export function FilterCategoryButtonWithCount<Values extends FieldValues>({
  control,
  fieldPath,
  active,
  hideCountBadge = false,
  ...others
}: Props<Values>) {
  const count = getActiveFiltersCount(useWatch({ control, name: fieldPath }));
  return (
    <Button
      {...others}
      variant={active ? 'primary' : 'secondary'}
      accessibilityState={{ selected: active }}
    >
      {count > 0 && !hideCountBadge ? <Badge size="s" text={count} /> : null}
    </Button>
  );
}
