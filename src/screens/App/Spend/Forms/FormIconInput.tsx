import { type ComponentProps, useState } from 'react';
import { type FieldValues, useFormState } from 'react-hook-form';
import { type FormFieldProps, useFormField } from '@/components/fields/useFormField';
import { Field } from '@/design-system/Field/Field';
import { readAmount } from '@/utils/digits';
import { IconInput } from '../IconInput';

type InputProps = ComponentProps<typeof IconInput>;

type Props<Values extends FieldValues> = FormFieldProps<Values> &
  Pick<InputProps, 'multiline' | 'maxLength' | 'iconLeading' | 'leadingText' | 'trailing'> & {
    label: string;
    description?: string;
    errorLines?: number;
    /** The label by default. */
    placeholder?: string;
    isRequired?: boolean;
    /** The field is for an amount, which may be typed in the digits of any script. */
    isNumber?: boolean;
    /** After the form has taken the text. */
    onChange?: (text: string) => void;
    onFocus?: () => void;
    onBlur?: () => void;
  };

/** `IconInput` as a form field, with label and error. */
export function FormIconInput<Values extends FieldValues>({
  name,
  control,
  label,
  description,
  errorLines,
  placeholder = label,
  isRequired,
  isNumber = false,
  onChange,
  onFocus,
  onBlur,
  ...input
}: Props<Values>) {
  const { ref, ...field } = useFormField({ name, control });
  const { submitCount } = useFormState({ control });
  const [focusedAt, setFocusedAt] = useState<number>();
  // No error while the person may be correcting the field, unless they have tried to submit since
  // it got the focus.
  const error = focusedAt === submitCount ? undefined : field.error;

  return (
    <Field
      label={label}
      description={description}
      errors={error}
      errorLines={errorLines}
      required={isRequired}
    >
      <IconInput
        {...input}
        {...(isNumber && { inputMode: 'decimal' })}
        ref={ref}
        hasError={Boolean(error)}
        value={String(field.value ?? '')}
        placeholder={placeholder}
        onChangeText={(typed) => {
          const text = isNumber ? readAmount(typed) : typed;
          field.setValue(text);
          onChange?.(text);
        }}
        onFocus={() => {
          setFocusedAt(submitCount);
          onFocus?.();
        }}
        onBlur={() => {
          setFocusedAt(undefined);
          field.onBlur();
          onBlur?.();
        }}
      />
    </Field>
  );
}
