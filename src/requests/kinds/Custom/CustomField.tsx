/*
 * Draws the one input that fits a field of a company's own form. The field's type picks the
 * component, and all types but attachments share the same control, name and label, so their
 * answers land under `answers` by the field's key. Employees and their loading state come from the
 * caller, because this component fetches nothing.
 */
import type { ReactElement } from 'react';
import type { Control, FieldPath } from 'react-hook-form';
import { DateViewField } from '@/components/fields/DateView/DateViewField';
import { DropDownModalField } from '@/components/fields/DropDownModal/DropDownModalField';
import { InputField } from '@/components/fields/InputField/InputField';
import { DropDownMultiSelect } from '@/components/fields/MultiSelect/DropDownMultiSelect';
import { useTranslation } from '@/i18n/useTranslation';
import { getLocalizedName } from '@/utils/personNames';
import { narrowControl } from '../../form/narrowControl';
import { RequestAttachments } from '../../form/RequestAttachments';
import type { SharedValues } from '../../form/RequestFormSettings';
import type { CustomValues } from './customForm';
import type { CustomFormField } from './getCustomInputs';

type Employee = { id: number; name_i18n: string };

type Props = {
  input: CustomFormField;
  control: Control<CustomValues & SharedValues>;
  employees: readonly Employee[];
  /** The employees whom the edited request names. */
  chosen: readonly Employee[];
  /** Shown in place of the list of employees when it could not be loaded. */
  employeesContent?: ReactElement;
};

export function CustomField({ input, control, employees, chosen, employeesContent }: Props) {
  const { t } = useTranslation();
  const { key, type, isOptional, isLong, isMultiple, options = [] } = input;
  // The form library splits names at dots, so a key must not contain one; keys such as 'text-2-0'
  // stay a single step below `answers`.
  const field = {
    control,
    name: `answers.${key}` as FieldPath<CustomValues & SharedValues>,
    label: [getLocalizedName(input), isOptional && t('optional')].filter(Boolean).join(' '),
  };
  // An option has no id: its text is both what is shown and what is stored.
  const choices = options.map((option) => ({ label: option, value: option }));
  switch (type) {
    case 'date':
      return <DateViewField {...field} />;
    case 'text':
      return <InputField {...field} multiline={isLong} />;
    case 'number':
      return <InputField {...field} keyboardTypeInput="numeric" />;
    case 'multiple_choice':
      // The two inputs store different shapes: a list of choices for several, the bare text of the
      // option for one. The functions in customForm accept both.
      return isMultiple ? (
        <DropDownMultiSelect {...field} options={choices} />
      ) : (
        <DropDownModalField {...field} items={choices} itemValue="value" />
      );
    // The search box appears from 13 employees on.
    case 'employees_selector':
      return (
        <DropDownModalField
          {...field}
          items={employees}
          startItems={chosen}
          itemValue="id"
          itemLabel="name_i18n"
          placeholder={t('placeholder.select_employee')}
          enableSearchFilter={employees.length > 12}
          listContent={employeesContent}
        />
      );
    // Files are kept in the form's shared values and not under `answers`, so `field` is not used
    // here.
    case 'attachment':
      return <RequestAttachments control={narrowControl(control)} />;
  }
}
