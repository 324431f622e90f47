import { use } from 'react';
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { FormPageContext, type Place } from './FormScroll/formPage';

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
  const page = use(FormPageContext);
  return {
    value: field.value as unknown,
    setValue: field.onChange as (value: unknown) => void,
    onBlur: field.onBlur,
    /** For what is pressed or typed into, or for all of it: the form goes there when it can't be sent. */
    ref: (place: Place | null) =>
      field.ref(
        place && {
          focus: () => {
            place.focus();
            page?.reveal(place);
          },
        },
      ),
    error: fieldState.error?.message,
  };
}
