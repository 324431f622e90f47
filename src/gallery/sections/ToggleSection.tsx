/*
 * Shows checkboxes and switches in a normal and a disabled row, then a radio group. The checkboxes
 * and switches get no change handler; only the radio choice is kept in state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Checkbox, type Checked } from '@/design-system/Checkbox/Checkbox';
import { Radio } from '@/design-system/Radio/Radio';
import { RadioGroup } from '@/design-system/Radio/RadioGroup';
import { Switch } from '@/design-system/Switch/Switch';

const row = { flexDirection: 'row', alignItems: 'center', gap: 16 } as const;
/**
 * Checked has a third value besides the booleans. String() turns each into a distinct key:
 * "false", "true" and "indeterminate".
 */
const STATES: Checked[] = [false, true, 'indeterminate'];

export function ToggleSection() {
  // Has to equal the value of one Radio for that one to show as chosen.
  const [choice, setChoice] = useState('day');
  return (
    <View style={{ gap: 16 }}>
      {[false, true].map((disabled) => (
        <View key={String(disabled)} style={row}>
          {STATES.map((checked) => (
            <Checkbox key={String(checked)} checked={checked} disabled={disabled} />
          ))}
          <Checkbox checked appearance="danger" disabled={disabled} />
          <Switch disabled={disabled} />
          <Switch checked disabled={disabled} />
        </View>
      ))}
      <RadioGroup value={choice} onChange={setChoice} orientation="horizontal">
        <Radio value="day" />
        <Radio value="week" />
        <Radio value="month" disabled />
      </RadioGroup>
    </View>
  );
}
