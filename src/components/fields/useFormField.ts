import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';

export type FormFieldProps<Values extends FieldValues = FieldValues> = {
  /** Dots lead into nested values. */
  name: FieldPath<Values>;
  /** The form; without it, the one provided around the field. */
  control?: Control<Values>;
};

/**
 * One value of a form. A form keeps errors only of what was changed, left or sent, so there is nothing
 * more to ask before one is shown.
 */
export function useFormField<Values extends FieldValues>({
  name,
  control,
}: FormFieldProps<Values>) {
  const { field, fieldState } = useController({ name, control });
  return {
    value: field.value as unknown,
    setValue: field.onChange as (value: unknown) => void,
    onBlur: field.onBlur,
    ref: field.ref,
    error: fieldState.error?.message,
  };
}
