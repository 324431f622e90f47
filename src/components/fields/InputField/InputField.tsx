/*
 * Connects `InputFieldPlain` to a form's value. `useFormField` supplies the value, its setter, the
 * blur handler, the ref and the error, and the plain input hands back the text to store. With
 * `telephoneField` the input shows no message, and the error goes to `telepohneVal` instead.
 */
import { useEffect, useEffectEvent } from 'react';
import type { FieldValues } from 'react-hook-form';
import { type FormFieldProps, useFormField } from '../useFormField';
import { InputFieldPlain, type InputFieldPlainProps } from './InputFieldPlain';

type Props<Values extends FieldValues> = FormFieldProps<Values> &
  Omit<InputFieldPlainProps, 'value' | 'onChangeText' | 'onChange' | 'error' | 'onBlur' | 'ref'> & {
    /** Receives the error message of a `telephoneField`. */
    telepohneVal?: (error: string | undefined) => void;
    onBlur?: () => void;
  };

/** A text input of a form, with label and error message. */
export function InputField<Values extends FieldValues>({
  name,
  control,
  telephoneField = false,
  telepohneVal,
  onBlur,
  ...others
}: Props<Values>) {
  const { ref, ...field } = useFormField({ name, control });

  // Calls the latest `telepohneVal` without being a dependency, so a new callback on each render
  // doesn't run the effect again.
  const report = useEffectEvent((error: string | undefined) => telepohneVal?.(error));
  useEffect(() => {
    // Also reports `undefined` once the error is gone, so the caller can clear its message.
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
