/*
 * Builds a leave request form whose values are held by react-hook-form and checked by a zod
 * schema. Fields register by name through the FormProvider, and the Send button runs validation
 * before the submit callback. That callback puts a root error on the form, which RootErrorMessage
 * shows above the button. The clock-in time stays outside this path, in plain component state.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { Controller, FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { z } from 'zod';
import type { PickedAttachment } from '@/components/fields/Attachments/PickedAttachment';
import { UploadAttachment } from '@/components/fields/Attachments/UploadAttachment';
import { DateViewField } from '@/components/fields/DateView/DateViewField';
import { DropDownModalField } from '@/components/fields/DropDownModal/DropDownModalField';
import { InputField } from '@/components/fields/InputField/InputField';
import { TimeView } from '@/components/fields/TimeView/TimeView';
import { RootErrorMessage } from '@/components/messages/RootErrorMessage/RootErrorMessage';
import { Button } from '@/design-system/Button/Button';
import { ReasonInputComponent } from '@/requests/form/ReasonInputComponent/ReasonInputComponent';
import { formatInEnglish } from '@/utils/dateFormats';
import { sample } from '../sample';

/**
 * Built once when the module loads. The dropdown uses id as the value and shows left as an extra
 * label for each option; the third label is long enough to test wrapping or cutting.
 */
const TYPES = [
  { id: 1, label: sample('Annual leave', 'إجازة سنوية'), left: '21' },
  { id: 2, label: sample('Sick leave', 'إجازة مرضية'), left: '30' },
  {
    id: 3,
    label: sample(
      'Leave to accompany a relative for medical treatment abroad',
      'إجازة مرافقة قريب لتلقي العلاج الطبي خارج المملكة',
    ),
    left: '5',
  },
];

/**
 * One message for both type and day, used when either is still an empty string.
 */
const needed = sample(
  'Needed, so that your manager can decide before the day comes',
  'مطلوب، ليتمكن مديرك من اتخاذ القرار قبل حلول اليوم',
);
/**
 * Keys must match the name props of the fields below. The hijri pattern checks only the shape:
 * 01-09-1447 passes, 1-9-1447 fails, and 99-99-1447 passes too. An empty string doesn't match
 * either, so that field has to be filled. The reason may stay empty, and z.custom without a check
 * accepts any value for files.
 */
const schema = z.object({
  type: z.string().min(1, needed),
  day: z.string().min(1, needed),
  hijri: z
    .string()
    .regex(/^\d\d-\d\d-\d{4}$/, sample('Day, month and year', 'اليوم والشهر والسنة')),
  reason: z.string(),
  files: z.custom<PickedAttachment[]>(),
});
/**
 * Text fields start as '' and not undefined, so an untouched type or day fails min(1) with the
 * needed message and not with zod's own type error.
 */
const empty = { type: '', day: '', hijri: '', reason: '', files: [] };

/** A complete request form. Sending always fails, so that the error can be seen. */
export function FormSection() {
  const form = useForm({ resolver: zodResolver(schema), defaultValues: empty });
  // Not part of the schema, so the time is neither validated nor handed to the submit callback. It
  // holds text already formatted as 'hh:mm A', such as 08:30 AM.
  const [time, setTime] = useState('');
  const [isTimeOpen, setIsTimeOpen] = useState(false);
  // handleSubmit calls this only after the schema has passed; otherwise the errors go to the
  // single fields and no root error is set here.
  const send = form.handleSubmit(() =>
    form.setError('root', {
      message: sample(
        'Your manager is already away on these days. Choose others.',
        'مديرك في إجازة في هذه الأيام. اختر أيامًا أخرى.',
      ),
    }),
  );

  // Spreading form into the provider lets the two Controllers work without a control prop, as they
  // take it from context. RootErrorMessage is handed control directly.
  return (
    <FormProvider {...form}>
      <View style={{ gap: 20 }}>
        <DropDownModalField
          name="type"
          isRequired
          label={sample('Leave type', 'نوع الإجازة')}
          placeholder={sample('Select leave type', 'اختر نوع الإجازة')}
          items={TYPES}
          itemValue="id"
          itemOptionLabel="left"
          enableSearchFilter
        />
        <DateViewField
          name="day"
          isRequired
          label={sample('First day', 'أول يوم')}
          placeHolder={sample('Select date', 'اختر التاريخ')}
          minimumDate={new Date()}
        />
        <InputField
          name="hijri"
          isHijriDate
          label={sample('Iqama expiry date (Hijri)', 'تاريخ انتهاء الإقامة (هجري)')}
          placeHolder={sample('DD-MM-YYYY', 'يوم-شهر-سنة')}
        />
        <TimeView
          is12Hours
          label={sample('Clock-in time', 'وقت الحضور')}
          placeHolder={sample('Select a time', 'اختر الوقت')}
          selectedTime={time}
          showTimeModal={isTimeOpen}
          setShowTimeModal={setIsTimeOpen}
          onConfirmTime={(picked) => setTime(formatInEnglish(picked, 'hh:mm A'))}
        />
        <Controller
          name="reason"
          render={({ field }) => (
            <ReasonInputComponent value={field.value} onChangeText={field.onChange} />
          )}
        />
        <Controller
          name="files"
          render={({ field }) => <UploadAttachment onChange={field.onChange} />}
        />
        <RootErrorMessage control={form.control} />
        <Button text={sample('Send', 'إرسال')} onPress={() => void send()} />
      </View>
    </FormProvider>
  );
}
