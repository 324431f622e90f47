/*
 * Shows a labelled switch that pressing the label also toggles; the caller holds `checked` and
 * must pass the new value back.
 */
import { Field } from '@/design-system/Field/Field';
import { Switch } from '@/design-system/Switch/Switch';

type Props = { title: string; checked: boolean; onChange: (checked: boolean) => void };

export const FormSwitch = ({ title, checked, onChange }: Props) => (
  <Field label={title} onLabelPress={() => onChange(!checked)}>
    <Switch checked={checked} onChange={onChange} />
  </Field>
);
