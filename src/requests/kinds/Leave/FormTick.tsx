/*
 * Pairs a checkbox with a label that can be pressed too; the state stays with the parent, and a
 * press on the label reports the opposite of `checked`.
 */
import { Checkbox } from '@/design-system/Checkbox/Checkbox';
import { Field } from '@/design-system/Field/Field';

type Props = {
  title: string;
  description?: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
};

export const FormTick = ({ title, description, checked, onChange }: Props) => (
  <Field label={title} description={description} onLabelPress={() => onChange(!checked)}>
    <Checkbox checked={checked} onChange={onChange} />
  </Field>
);
