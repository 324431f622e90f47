import dayjs from 'dayjs';
import { useState } from 'react';
import { visitAgain } from '@/core/query/visits';
import { drawings } from '@/design-system/images/drawings';
import { useTranslation } from '@/i18n/useTranslation';
import { DatePicker } from '../DatePicker/DatePicker';
import {
  SelectPlaceholder,
  type SelectPlaceholderProps,
} from '../SelectPlaceholder/SelectPlaceholder';

export type DateViewProps = Omit<
  SelectPlaceholderProps,
  'value' | 'placeholder' | 'IconRight' | 'onPress'
> & {
  /** The formatted date in the box. */
  selectedDate?: string | null;
  placeHolder?: string;
  /** The date at which the calendar opens; by default, today. */
  pickerDate?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  onConfirmDate: (date: Date) => void;
};

/** A date of a form. The label may be a translation key. */
export function DateView({
  label,
  selectedDate,
  placeHolder,
  pickerDate,
  minimumDate,
  maximumDate,
  onConfirmDate,
  IconLeft = drawings.calendar,
  ...face
}: DateViewProps) {
  const { tText } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const title = tText(label);
  const pick = (date: Date) => {
    onConfirmDate(date);
    // The same day again changes no value, and so loads nothing by itself. The user expects current
    // data.
    if (selectedDate && pickerDate && dayjs(date).isSame(pickerDate, 'day')) visitAgain();
  };
  return (
    <>
      <SelectPlaceholder
        {...face}
        label={title}
        value={selectedDate ?? ''}
        placeholder={placeHolder}
        IconLeft={IconLeft}
        onPress={() => setIsOpen(true)}
      />
      <DatePicker
        isVisible={isOpen}
        title={title}
        date={pickerDate}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onConfirm={pick}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
