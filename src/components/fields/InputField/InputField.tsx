import { useEffect, useEffectEvent } from 'react';
import type { FieldValues } from 'react-hook-form';
import { type FormFieldProps, useFormField } from '../useFormField';
import { InputFieldPlain, type InputFieldPlainProps } from './InputFieldPlain';

type Props<Values extends FieldValues> = FormFieldProps<Values> &
  Omit<InputFieldPlainProps, 'value' | 'onChangeText' | 'onChange' | 'error' | 'onBlur' | 'ref'> & {
    /** Hears the message of a `telephoneField`. */
    telepohneVal?: (error: string | undefined) => void;
    onBlur?: () => void;
  };

/** A text of a form, with its label and what is wrong with it. */
export function InputField<Values extends FieldValues>({
  name,
  control,
  telephoneField = false,
  telepohneVal,
  onBlur,
  ...others
}: Props<Values>) {
  const { ref, ...field } = useFormField({ name, control });

  const report = useEffectEvent((error: string | undefined) => telepohneVal?.(error));
  useEffect(() => {
    if (telephoneField) report(field.error);
  }, [telephoneField, field.error]);

  return (
    <InputFieldPlain
      {...others}
      ref={ref}
      telephoneField={telephoneField}
      error={field.error}
      value={field.value === undefined || field.value === null ? '' : String(field.value)}
      onChange={field.setValue}
      onBlur={() => {
        field.onBlur();
        onBlur?.();
      }}
    />
  );
}
