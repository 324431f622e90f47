/*
 * Renders one field of the document form, as a date picker or a text input according to its
 * `kind`, and binds it to the form state by its name.
 */
import type { Control } from 'react-hook-form';
import { DateViewField } from '@/components/fields/DateView/DateViewField';
import { InputField } from '@/components/fields/InputField/InputField';
import type { IdentificationInfo } from '@/data/profile/EmployeeProfile';
import { useTranslation } from '@/i18n/useTranslation';
import type { SharedValues } from '../../form/RequestFormSettings';
import type { DocumentField } from './documentFields';
import type { DocumentValues } from './documentForm';

type Props = {
  control: Control<DocumentValues & SharedValues>;
  field: DocumentField;
  stored: IdentificationInfo | null | undefined;
};

export function DocumentFieldInput({ control, field, stored }: Props) {
  const { t } = useTranslation();
  const { name, kind, isOnlyHint, placeholder } = field;
  const label = t(field.label).trim();
  if (kind === 'date') {
    return (
      <DateViewField
        control={control}
        name={name}
        label={label}
        placeHolder={t('EnterAdate')}
        formattedDate="DD/MM/YYYY"
      />
    );
  }
  const isHijri = kind === 'hijri';
  // The profile's value is looked up under the field's own name, which works because both use the
  // service's names.
  const known = (stored as Record<string, string | null | undefined>)?.[name];
  // With "P1" stored, an empty passport number shows "P1" as its placeholder. Without a stored
  // value or a placeholder of its own, the field shows the word for "enter" and its label.
  const hint = isOnlyHint || isHijri ? known : placeholder && t(placeholder);
  return (
    <InputField
      control={control}
      name={name}
      label={label}
      placeHolder={hint || `${t('label.enter')} ${label}`}
      isHijriDate={isHijri}
      inputMode={kind === 'number' ? 'numeric' : undefined}
    />
  );
}
