/*
 * Asks for a leave type and two days inside the shared request frame. The choices come from the
 * store, while the answers go into the form through one `Controller` each. `leaveForm` decides
 * what is loaded, which answers are missing and what is sent.
 */
import { Controller } from 'react-hook-form';
import { useAppSelector } from '@/core/store/useAppSelector';
import { Field } from '@/design-system/Field/Field';
import { Input } from '@/design-system/Input/Input';
import { Radio } from '@/design-system/Radio/Radio';
import { RadioGroup } from '@/design-system/Radio/RadioGroup';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestForm } from '../RequestForm';
import type { RequestFormProps } from '../RequestFormSettings';
import { useRequestForm } from '../useRequestForm';
import { leaveForm } from './leaveForm';

export default function LeaveRequestSubmission({ params }: RequestFormProps) {
  const { t } = useTranslation();
  const form = useRequestForm(leaveForm, { params });
  // The form's settings list `getLeaveTypes` under `load`, while the options are read from this
  // slice. With an empty list the group has no radios, but both day fields are still drawn.
  const leaves = useAppSelector(({ leaveRequest }) => leaveRequest.leave_types);
  // The `Controller` names must equal the keys of `LeaveValues`, or an answer never reaches
  // `getBody`. Pressing a label and pressing its radio both store the type's id.
  return (
    <RequestForm form={form}>
      <Controller
        control={form.control}
        name="typeId"
        render={({ field: { value, onChange } }) => (
          <RadioGroup value={value} onChange={onChange} accessibilityLabel={t('leave_type')}>
            {leaves.map(({ leave_type, leaves_pending }) => (
              <Field
                key={leave_type.id}
                label={leave_type.name_i18n}
                description={t('label.count_of_days', { count: leaves_pending })}
                onLabelPress={() => onChange(leave_type.id)}
              >
                <Radio value={leave_type.id} />
              </Field>
            ))}
          </RadioGroup>
        )}
      />
      {(['from', 'to'] as const).map((name) => (
        <Controller
          key={name}
          control={form.control}
          name={name}
          render={({ field: { value, onChange } }) => (
            <Field label={t(name === 'from' ? 'start' : 'end')}>
              <Input value={value} onChangeText={onChange} placeholder="YYYY-MM-DD" />
            </Field>
          )}
        />
      ))}
    </RequestForm>
  );
}
