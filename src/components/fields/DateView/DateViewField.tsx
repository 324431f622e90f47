import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import { formatInEnglish, writeBareDay } from '@/utils/dateFormats';
import { FieldMessage } from '../FieldMessage/FieldMessage';
import { type FormFieldProps, useFormField } from '../useFormField';
import { DateView, type DateViewProps } from './DateView';

type Props<Values extends FieldValues> = FormFieldProps<Values> &
  Omit<DateViewProps, 'selectedDate' | 'pickerDate' | 'onConfirmDate' | 'error' | 'ref'> & {
    /** Format of the date in the form, always in English. */
    formattedDate?: string;
  };

/** `DateView` for a text value of a form. */
export function DateViewField<Values extends FieldValues>({
  name,
  control,
  formattedDate = 'YYYY-MM-DD',
  containerStyle,
  ...others
}: Props<Values>) {
  const { value, setValue, ref, error: fault } = useFormField({ name, control });
  // The last validation may have been before the field was disabled.
  const error = others.disabled ? undefined : fault;
  return (
    <View style={containerStyle}>
      <DateView
        {...others}
        ref={ref}
        selectedDate={writeBareDay(String(value || ''))}
        onConfirmDate={(date) => setValue(formatInEnglish(date, formattedDate))}
        error={Boolean(error)}
      />
      <FieldMessage error={error} />
    </View>
  );
}
