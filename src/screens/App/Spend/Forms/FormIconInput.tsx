import { type ReactNode, useState } from 'react';
import { type FieldValues, useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { type FormFieldProps, useFormField } from '@/components/fields/useFormField';
import { Field } from '@/design-system/Field/Field';
import { Icon } from '@/design-system/Icon/Icon';
import { Input, type InputProps } from '@/design-system/Input/Input';
import { useInputThemedStyles } from '@/design-system/Input/useInputThemedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { readAmount } from '@/utils/digits';

type Props<Values extends FieldValues> = FormFieldProps<Values> &
  Pick<InputProps, 'multiline' | 'maxLength'> & {
    label: string;
    description?: string;
    /** The label when absent. */
    placeholder?: string;
    isRequired?: boolean;
    /** A member of `IconEnum`. */
    iconLeading?: string;
    leadingText?: string;
    /** At the end of the field. */
    trailing?: ReactNode;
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
  placeholder = label,
  isRequired,
  iconLeading,
  leadingText,
  trailing,
  isNumber = false,
  multiline = false,
  onChange,
  onFocus,
  onBlur,
  ...input
}: Props<Values>) {
  const field = useFormField({ name, control });
  const { themedStyles } = useInputThemedStyles();
  const { submitCount } = useFormState({ control });
  const [focusedAt, setFocusedAt] = useState<number>();
  const isFocused = focusedAt !== undefined;
  // Whoever is in the field may be mending it; whoever has tried to send is told at once.
  const error = focusedAt === submitCount ? undefined : field.error;
  const look = error ? 'outlinedDanger' : 'outlined';
  const state = isFocused ? 'focused' : 'default';

  return (
    <Field label={label} description={description} errors={error} required={isRequired}>
      <View
        style={[
          themedStyles['box-m-outlined'],
          themedStyles[`bg-${look}-${state}`],
          themedStyles[`border-${look}-${state}`],
          isFocused && themedStyles['shadow-default'],
          styles.box,
        ]}
      >
        {iconLeading ? <Icon icon={iconLeading} size={5} appearance="tertiary" /> : null}
        {leadingText ? <Typography appearance="tertiary">{leadingText}</Typography> : null}
        <Input
          variant="borderless"
          allowClear={!trailing}
          autoCapitalize="none"
          autoCorrect={false}
          {...input}
          {...(isNumber && { inputMode: 'decimal' })}
          {...(multiline && { multiline, scrollEnabled: false })}
          {...(error && { 'aria-invalid': true })}
          ref={field.ref}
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
          style={[styles.input, multiline && styles.tall]}
        />
        {trailing}
      </View>
    </Field>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, paddingVertical: 0 },
  input: { flex: 1, paddingHorizontal: 0, backgroundColor: 'transparent' },
  tall: { minHeight: 96, paddingVertical: 8, alignItems: 'flex-start' },
});
