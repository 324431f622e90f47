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
    /** The label when absent. */
    placeholder?: string;
    isRequired?: boolean;
    /** Takes an amount, in digits of any script. */
    isNumber?: boolean;
    /** After the form has taken the text. */
    onChange?: (text: string) => void;
    onFocus?: () => void;
    onBlur?: () => void;
  };

/** A text of a form, with what stands before and after it. */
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
  // Whoever is in the field may be mending it; whoever has tried to send is told at once.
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
