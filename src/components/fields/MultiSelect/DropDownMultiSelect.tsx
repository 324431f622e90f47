/*
 * Ties `MultiSelect` to a list in a form. The form's value also holds entries marked with
 * `_destroy`, which are kept from the picker and put back on each change, so that their marks
 * aren't lost.
 */
import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import { h } from '@/design-system/layout/screenShare';
import { FieldMessage } from '../FieldMessage/FieldMessage';
import { type FormFieldProps, useFormField } from '../useFormField';
import { MultiSelect, type MultiSelectProps } from './MultiSelect';
import { type Choice, has } from './selection';

type Props<Values extends FieldValues> = FormFieldProps<Values> &
  Pick<MultiSelectProps, 'label' | 'isRequired' | 'placeHolder' | 'options' | 'icon'>;

/** `MultiSelect` for a list of a form. */
export function DropDownMultiSelect<Values extends FieldValues>({
  name,
  control,
  ...others
}: Props<Values>) {
  const { value, setValue, ref, error } = useFormField({ name, control });
  // A field without a value counts as an empty list.
  const entries = (value ?? []) as readonly Choice[];
  // With A removed and B chosen, the picker gets [B]. Submitting [B, C] stores [A, B, C], A still
  // marked; ticking A again stores [B, A], because `has` drops the marked entry.
  const removed = entries.filter(({ _destroy }) => _destroy);
  return (
    <View ref={ref}>
      <MultiSelect
        {...others}
        selected={entries.filter(({ _destroy }) => !_destroy)}
        onChange={(list) => setValue([...removed.filter((entry) => !has(list, entry)), ...list])}
        error={Boolean(error)}
        height={h(50)}
      />
      <FieldMessage error={error} />
    </View>
  );
}
