import { type ComponentRef, useEffect, useRef } from 'react';
import { type Control, useController } from 'react-hook-form';
import type { TextInput } from 'react-native';
import { Field } from '@/design-system/Field/Field';
import { Input } from '@/design-system/Input/Input';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * Milliseconds before the field is focused. Earlier, a late scroll event of the previous screen's
 * list may still close the keyboard, and the blurred field would show its error at once.
 */
const ARRIVAL_MS = 350;

export type ReasonForm = { reason: string; isCorrection: boolean };

export function ReasonField({ control }: { control: Control<ReasonForm> }) {
  const { t } = useTranslation();
  const { field, fieldState } = useController({
    control,
    name: 'reason',
    rules: { validate: (text) => Boolean(text.trim()) || t('field_is_equired') },
  });
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), ARRIVAL_MS);
    return () => clearTimeout(timer);
  }, []);
  const error = fieldState.error?.message;
  return (
    <Field label={t('kindlyAddReason')} errors={error}>
      <Input
        ref={(view) => {
          field.ref(view);
          input.current = view;
        }}
        multiline
        allowClear={false}
        value={field.value}
        appearance={error ? 'danger' : 'default'}
        onChangeText={field.onChange}
        onBlur={field.onBlur}
        style={{ minHeight: 150 }}
        inputStyle={{ paddingVertical: 8 }}
      />
    </Field>
  );
}
