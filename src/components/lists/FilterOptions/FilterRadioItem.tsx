import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { Radio } from '@/design-system/Radio/Radio';
import type { FilterOption } from './FilterOption';
import { FilterOptionRow } from './FilterOptionRow';

type Props<Values extends FieldValues> = {
  control: Control<Values>;
  item: FilterOption;
  /** Pressing the chosen option again clears the choice. */
  nullable?: boolean;
};

/** An option of a category in which only one can be chosen. */
export function FilterRadioItem<Values extends FieldValues>({
  control,
  item,
  nullable = false,
}: Props<Values>) {
  const { field } = useController({ control, name: item.fieldPath as FieldPath<Values> });
  const isChosen = field.value === item.value;
  const choose = () => field.onChange(nullable && isChosen ? null : item.value);
  return (
    <FilterOptionRow item={item} onPress={choose}>
      <Radio checked={isChosen} onChange={choose} accessibilityLabel={item.label} />
    </FilterOptionRow>
  );
}
