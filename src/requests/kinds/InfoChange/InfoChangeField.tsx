/*
 * Draws the input that suits one field of an information change and binds it to the form under
 * `changes`. A list of options decides first, then the type of the field, and plain text input is
 * the fallback.
 */
import type { Control, FieldPath } from 'react-hook-form';
import { DateViewField } from '@/components/fields/DateView/DateViewField';
import { DropDownModalField } from '@/components/fields/DropDownModal/DropDownModalField';
import { InputField } from '@/components/fields/InputField/InputField';
import { LookupField } from '@/components/fields/LookupField/LookupField';
import { PhoneNumberField } from '@/components/fields/PhoneNumberField/PhoneNumberField';
import { useTranslation } from '@/i18n/useTranslation';
import type { SharedValues } from '../../form/RequestFormSettings';
import type { InfoChangeValues } from './infoChangeForm';
import type { InfoField } from './infoFields';

type Values = InfoChangeValues & SharedValues;
type Props = { field: InfoField; control: Control<Values> };

/**
 * 'district' becomes 'changes.district'. The cast is needed because a key known only at run time
 * cannot be checked against the form's paths.
 */
const getPath = (key: string) => `changes.${key}` as FieldPath<Values>;

export function InfoChangeField({
  field: { key, label, type, placeholder, options },
  control,
}: Props) {
  const { t } = useTranslation();
  const field = { control, name: getPath(key), label: t(label) };
  // Comes before the switch, so a field with options is a dropdown whatever its type.
  if (options) {
    return (
      <DropDownModalField
        {...field}
        items={options}
        itemValue="id"
        placeholder={placeholder && t(placeholder)}
      />
    );
  }
  switch (type) {
    // This input edits two values, the number under its own key and the code under
    // `changes.country_phone_code`, so it cannot take the common `field` props.
    case 'phone':
      return (
        <PhoneNumberField
          control={control}
          phoneFieldName={getPath(key)}
          countryCodeFieldName={getPath('country_phone_code')}
          label={t(label)}
        />
      );
    // Value and label are both the name, so the form holds the nationality's name and not an id.
    case 'nationality':
      return (
        <LookupField
          {...field}
          lookup="nationalities"
          itemValue="name_i18n"
          itemLabel="name_i18n"
          placeholder={placeholder && t(placeholder)}
        />
      );
    case 'date':
      return <DateViewField {...field} placeHolder={placeholder && t(placeholder)} />;
    // Also takes fields without a type. 'number' changes only the keyboard.
    default:
      return <InputField {...field} inputMode={type === 'number' ? 'numeric' : undefined} />;
  }
}
