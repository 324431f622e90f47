/*
 * Draws a dropdown for one field of the personal form, from pairs of a value and a label key. The
 * labels are translated here on each render, so a caller can keep its pairs as a constant that
 * doesn't depend on the language, while the form holds only the value.
 */
import type { Control } from 'react-hook-form';
import { DropDownModalField } from '@/components/fields/DropDownModal/DropDownModalField';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import type { PersonalEditFormValues } from './personalForm';

type Props = {
  control: Control<PersonalEditFormValues>;
  name: keyof PersonalEditFormValues;
  label: TranslationKey;
  placeholder: TranslationKey;
  /** What the service is told, and what is read. */
  choices: readonly (readonly [value: string, label: TranslationKey])[];
  disabled?: boolean;
};

export function ChoiceField({ label, placeholder, choices, ...field }: Props) {
  const { t } = useTranslation();
  return (
    <DropDownModalField
      {...field}
      label={t(label)}
      placeholder={t(placeholder)}
      items={choices.map(([value, text]) => ({ value, label: t(text) }))}
      itemValue="value"
      itemLabel="label"
    />
  );
}
