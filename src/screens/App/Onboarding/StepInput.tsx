/*
 * Maps the kind of a field to the component that edits its answer. The branches pass no value and
 * no change handler: the inputs are tied to the form by the field's name, inside the FormProvider
 * that StepForm renders. A kind without a branch of its own ends in the plain text input, whose
 * behaviour is then adjusted by kind.
 */
import { DateViewField } from '@/components/fields/DateView/DateViewField';
import { DropDownModalField } from '@/components/fields/DropDownModal/DropDownModalField';
import { InputField } from '@/components/fields/InputField/InputField';
import { LookupField } from '@/components/fields/LookupField/LookupField';
import { DropDownMultiSelect } from '@/components/fields/MultiSelect/DropDownMultiSelect';
import { PhoneNumberField } from '@/components/fields/PhoneNumberField/PhoneNumberField';
import type { StepAnswers } from '@/data/onboarding/createValidationParams';
import { FilesField } from './FilesField';
import { PhotoField } from './PhotoField';
import { CALLING_CODE, type StepField } from './StepField';

/** The input that fits the kind of the field. */
export function StepInput({ field }: { field: StepField }) {
  // A custom field may come without options, in which case the choice inputs get an empty list.
  const { name, kind, label, placeholder, isRequired, options = [] } = field;
  // The placeholder isn't shared, because the components spell that prop in two ways.
  const common = { name, label, isRequired };
  switch (kind) {
    case 'photo':
      return <PhotoField field={field} />;
    // Both kinds get the whole field instead of `common`, so that the kind and marks such as
    // `isLost` arrive too.
    case 'file':
    case 'files':
      return <FilesField field={field} />;
    case 'date':
      // A birthday can't lie in the future, but an expiry date can, so only the former has an
      // upper limit.
      return (
        <DateViewField
          {...common}
          placeHolder={placeholder}
          maximumDate={name === 'date_of_birth' ? new Date() : undefined}
        />
      );
    case 'nationality':
      return (
        <LookupField
          {...common}
          lookup="nationalities"
          itemValue="id"
          itemLabel="name_i18n"
          placeholder={placeholder}
        />
      );
    case 'choice':
      return (
        <DropDownModalField
          {...common}
          items={options}
          itemValue="value"
          itemLabel="label"
          placeholder={placeholder}
        />
      );
    case 'choices':
      return <DropDownMultiSelect {...common} options={options} placeHolder={placeholder} />;
    case 'phone':
      // Edits two answers, the number under the field's name and the code under CALLING_CODE. A
      // second phone field in the same step would share that code.
      return (
        <PhoneNumberField<StepAnswers>
          phoneFieldName={name}
          countryCodeFieldName={CALLING_CODE}
          label={label}
          placeholder={placeholder}
          isRequired={isRequired}
        />
      );
    default:
      return (
        <InputField
          {...common}
          placeHolder={placeholder}
          multiline={kind === 'longText'}
          isHijriDate={kind === 'hijriDate'}
          removeSpaces={kind === 'email'}
          inputMode={INPUT_MODES[kind]}
          autoCapitalize={kind === 'email' ? 'none' : undefined}
        />
      );
  }
}

/**
 * Needs an entry for each kind that reaches the default branch. 'code' keeps the normal keyboard,
 * because a passport number such as 'A123' contains letters.
 */
const INPUT_MODES = {
  text: undefined,
  code: undefined,
  longText: undefined,
  hijriDate: undefined,
  number: 'numeric',
  email: 'email',
} as const;
