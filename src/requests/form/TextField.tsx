/*
 * Shows a labelled text input whose value and handlers come from the caller and are passed on to
 * `CustomTextInput`. The generated id links the label with the input for screen readers.
 */
import { type ComponentRef, useId, useRef } from 'react';
import { View } from 'react-native';
import {
  CustomTextInput,
  type CustomTextInputProps,
} from '@/components/fields/CustomTextInput/CustomTextInput';
import { FieldLabel } from '@/components/fields/FieldLabel/FieldLabel';
import { useEmptyMark } from '@/components/fields/FormScroll/useEmptyMark';

type Props = CustomTextInputProps & { label: string };

/** A text input that isn't registered as a field of the form. */
export function TextField({ label, ...input }: Props) {
  const labelId = useId();
  const place = useRef<ComponentRef<typeof View>>(null);
  // Both an undefined value and '' count as empty here.
  useEmptyMark(place, !input.value);
  return (
    <View ref={place}>
      <FieldLabel nativeID={labelId} label={label} />
      <CustomTextInput aria-labelledby={labelId} {...input} />
    </View>
  );
}
