/*
 * Ties one checkbox to one flag in the filter's form. The row and the checkbox write to the same
 * field, so a press on either has the same effect.
 */
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { Checkbox } from '@/design-system/Checkbox/Checkbox';
import type { FilterOption } from './FilterOption';
import { FilterOptionRow } from './FilterOptionRow';

type Props<Values extends FieldValues> = { control: Control<Values>; item: FilterOption };

/** An option of a category in which several can be chosen. */
export function FilterCheckboxItem<Values extends FieldValues>({ control, item }: Props<Values>) {
  // The path `status` and the value `open` give `status.open`, which react-hook-form reads as the
  // key `open` in the object `status`.
  const name = `${item.fieldPath}.${item.value}` as FieldPath<Values>;
  const { field } = useController({ control, name });
  return (
    <FilterOptionRow item={item} onPress={() => field.onChange(!field.value)}>
      <Checkbox
        checked={Boolean(field.value)}
        onChange={field.onChange}
        accessibilityLabel={item.label}
      />
    </FilterOptionRow>
  );
}
