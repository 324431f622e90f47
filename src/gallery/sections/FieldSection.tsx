/*
 * Lays out eight form rows inside one FieldGroup, each pairing a Field with a control in a
 * different condition: required, failing, read-only, disabled or approved. The e-mail text and one
 * boolean live in component state, while the other inputs get a defaultValue and keep their own
 * text. No validation runs here, so the messages are fixed and stay whatever is typed.
 */
import { useState } from 'react';

import { Checkbox } from '@/design-system/Checkbox/Checkbox';
import { Field } from '@/design-system/Field/Field';
import { FieldGroup } from '@/design-system/Field/FieldGroup';
import { Input } from '@/design-system/Input/Input';
import { Switch } from '@/design-system/Switch/Switch';
import { sample } from '../sample';

export function FieldSection() {
  // Makes the e-mail input controlled: onChangeText has to write back here, or typed text would
  // not reach the value prop.
  const [email, setEmail] = useState('');
  // Shared by the Switch and the policy Checkbox, so changing either one changes both.
  const [isOn, setIsOn] = useState(false);
  // The errors prop takes one text or a list, as the password row shows with two. The company row
  // uses the same prop for good news: validationAppearance is "success" there, and its Input is
  // given the matching appearance separately.
  return (
    <FieldGroup>
      <Field
        required
        label={sample('Work e-mail', 'البريد الإلكتروني للعمل')}
        description={sample('Your payslips go here.', 'تصل كشوف راتبك إلى هنا.')}
      >
        <Input placeholder="name@company.com" value={email} onChangeText={setEmail} />
      </Field>
      <Field
        label={sample('Amount', 'المبلغ')}
        errors={sample('Enter an amount above zero', 'أدخل مبلغًا أكبر من صفر')}
      >
        <Input appearance="danger" defaultValue="0" />
      </Field>
      <Field
        label={sample('New password', 'كلمة المرور الجديدة')}
        errors={[
          sample(
            'At least 8 characters, one of them a number or a sign',
            'ثمانية أحرف على الأقل، منها رقم أو رمز',
          ),
          sample('One capital letter', 'حرف كبير واحد'),
        ]}
      >
        <Input appearance="danger" secureTextEntry allowClear={false} defaultValue="secret" />
      </Field>
      <Field label={sample('Employee number', 'الرقم الوظيفي')}>
        <Input readOnly defaultValue="KV-10442" />
      </Field>
      <Field label={sample('Department', 'القسم')}>
        <Input disabled defaultValue={sample('Finance', 'المالية')} />
      </Field>
      <Field
        label={sample('Company space', 'مساحة الشركة')}
        errors={sample('Available', 'متاحة')}
        validationAppearance="success"
      >
        <Input size="s" variant="underlined" appearance="success" defaultValue="kelvo" />
      </Field>
      <Field
        label={sample('Remind me to punch', 'ذكّرني بتسجيل الحضور')}
        description={sample('Ten minutes before the shift begins', 'قبل بدء الوردية بعشر دقائق')}
      >
        <Switch checked={isOn} onChange={setIsOn} />
      </Field>
      <Field label={sample('I have read the policy', 'قرأت السياسة')} required>
        <Checkbox checked={isOn} onChange={setIsOn} />
      </Field>
    </FieldGroup>
  );
}
