/*
 * Connects a password input to one field of a react-hook-form form. The form owns the value; the
 * controller hands it down with the change, blur and ref callbacks, and its error drives both the
 * message and the red look.
 */
import {
  type Control,
  type FieldPathByValue,
  type FieldValues,
  type RegisterOptions,
  useController,
} from 'react-hook-form';
import { Field } from '@/design-system/Field/Field';
import type { InputProps } from '@/design-system/Input/Input';
import { PasswordInput } from './PasswordInput';

/**
 * `Name` is limited to paths whose value is a string, so a field of another type is refused at
 * compile time.
 */
type Props<Values extends FieldValues, Name extends FieldPathByValue<Values, string>> = Pick<
  InputProps,
  'placeholder' | 'autoComplete' | 'autoFocus' | 'enterKeyHint' | 'onSubmitEditing' | 'style'
> & {
  control: Control<Values>;
  name: Name;
  label: string;
  /**
   * Passed to the label's field only; validation comes from `rules`.
   */
  required?: boolean;
  rules?: RegisterOptions<Values, Name>;
};

/** A password field of a form, with its label and validation message. */
export function PasswordField<
  Values extends FieldValues,
  Name extends FieldPathByValue<Values, string>,
>({ control, name, label, required, rules, style, ...others }: Props<Values, Name>) {
  const { field, fieldState } = useController({ control, name, rules });
  const error = fieldState.error?.message;
  return (
    <Field label={label} required={required} errors={error} style={style}>
      <PasswordInput
        {...others}
        ref={field.ref}
        value={field.value}
        appearance={error ? 'danger' : 'default'}
        onChangeText={field.onChange}
        onBlur={field.onBlur}
      />
    </Field>
  );
}
