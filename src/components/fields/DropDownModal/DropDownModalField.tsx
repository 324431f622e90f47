import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import { FieldMessage } from '../FieldMessage/FieldMessage';
import { type FormFieldProps, useFormField } from '../useFormField';
import { DropDownModal, type DropDownModalProps } from './DropDownModal';
import { getText, isSameOption } from './options';

type Props<Values extends FieldValues, Item extends object> = FormFieldProps<Values> &
  Omit<DropDownModalProps<Item>, 'value' | 'onChange' | 'error' | 'ref'> & {
    onChange?: (item: Item) => void;
    /**
     * Contains the item of the form's start value, in case `items` doesn't have it or hasn't
     * loaded.
     */
    startItems?: readonly Item[];
    /** Doesn't show the error message, which the caller does. */
    isQuiet?: boolean;
  };

/** `DropDownModal` for a value of a form: the item's `itemValue` as text. */
export function DropDownModalField<Values extends FieldValues, Item extends object>({
  name,
  control,
  items,
  itemValue,
  onChange,
  startItems = [],
  containerStyle,
  isQuiet = false,
  ...others
}: Props<Values, Item>) {
  const { ref, ...field } = useFormField({ name, control });
  const find = (value: unknown) =>
    itemValue &&
    [...(items ?? []), ...startItems].find((item) => isSameOption(item[itemValue], value));
  return (
    <View style={containerStyle}>
      <DropDownModal
        {...others}
        ref={ref}
        items={items}
        itemValue={itemValue}
        value={find(field.value) ?? null}
        onChange={(item) => {
          const value = getText(item, itemValue);
          if (!value) return;
          field.setValue(value);
          onChange?.(find(value) ?? item);
        }}
        error={Boolean(field.error)}
      />
      {isQuiet ? null : <FieldMessage error={field.error} />}
    </View>
  );
}
