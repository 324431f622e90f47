import { useId } from 'react';
import { View } from 'react-native';
import {
  CustomTextInput,
  type CustomTextInputProps,
} from '@/components/fields/CustomTextInput/CustomTextInput';
import { FieldLabel } from '@/components/fields/FieldLabel/FieldLabel';

type Props = CustomTextInputProps & { label: string };

/** A text that is no field of the form itself. */
export function TextField({ label, ...input }: Props) {
  const labelId = useId();
  return (
    <View>
      <FieldLabel nativeID={labelId} label={label} />
      <CustomTextInput aria-labelledby={labelId} {...input} />
    </View>
  );
}
