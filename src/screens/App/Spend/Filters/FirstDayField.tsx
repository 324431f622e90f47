/*
 * Lets the person pick or clear one day, which the parent keeps as formatted text rather than as a
 * date. Pressing the box opens the picker, confirming passes the formatted day to `onChange`, and
 * clearing passes an empty string.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DatePicker } from '@/components/fields/DatePicker/DatePicker';
import { SelectBox } from '@/components/fields/SearchableSelectSheet/SelectBox';
import { Field } from '@/design-system/Field/Field';
import { formatInEnglish } from '@/utils/dateFormats';

type Props = {
  label: string;
  /** "07 Mar, 2026", or empty. */
  value: string;
  onChange: (day: string) => void;
};

/** The earliest date of the records in the list. */
export function FirstDayField({ label, value, onChange }: Props) {
  // Set to false only by the picker's `onClose`. The confirm handler reports the day and leaves
  // this as it is.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Field label={label} style={styles.field}>
        <SelectBox
          text={value || undefined}
          placeholder={label}
          label={label}
          isOpen={isOpen}
          hasError={false}
          onPress={() => setIsOpen(true)}
          onClear={() => onChange('')}
        />
      </Field>
      <DatePicker
        isVisible={isOpen}
        title={label}
        onConfirm={(date) => onChange(formatInEnglish(date, 'DD MMM, YYYY'))}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({ field: { marginTop: 12 } });
