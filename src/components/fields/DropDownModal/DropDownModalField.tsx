import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import { FieldMessage } from '../FieldMessage/FieldMessage';
import { type FormFieldProps, useFormField } from '../useFormField';
import { DropDownModal, type DropDownModalProps } from './DropDownModal';
import { getText, isSameOption } from './options';

type Props<Values extends FieldValues, Item extends object> = FormFieldProps<Values> &
  Omit<DropDownModalProps<Item>, 'value' | 'onChange' | 'error' | 'ref'> & {
    onChange?: (item: Item) => void;
    /** What the form may have begun with, for when the list lacks it or hasn't come. */
    startItems?: readonly Item[];
    /** Leaves the message to the caller. */
    isQuiet?: boolean;
  };

/** `DropDownModal` for a value of a form, which keeps what tells the item apart, as text. */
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
