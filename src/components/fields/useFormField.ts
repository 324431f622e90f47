import { use } from 'react';
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { FormPageContext, type Place } from './FormScroll/formPage';

export type FormFieldProps<Values extends FieldValues = FieldValues> = {
  /** Nested values are separated by dots. */
  name: FieldPath<Values>;
  /** By default, the control of the surrounding `FormProvider`. */
  control?: Control<Values>;
};

/**
 * Value, error and ref of a form's field. `error` can always be shown: the form sets it only after
 * a change, a blur or a submit.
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
    /**
     * For the input or the whole field: if the form can't be sent, it focuses this element and
     * scrolls to it.
     */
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
