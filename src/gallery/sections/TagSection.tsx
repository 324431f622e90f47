/*
 * Shows tags in both variants, each with an icon, a selectable, an avatar and a disabled form,
 * followed by a progress bar and two sliders. The counts 0 and 1000 exercise both ends of the
 * counter.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { ProgressBar } from '@/design-system/ProgressBar/ProgressBar';
import { Slider } from '@/design-system/Slider/Slider';
import { Tag } from '@/design-system/Tag/Tag';
import { sample } from '../sample';

const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } as const;

export function TagSection() {
  // Moving the first slider also moves the progress bar: one step up from 40 shows 45 in both.
  const [value, setValue] = useState(40);
  // Shared by the outlined and the filled tag. Pressing only selects and closing only deselects,
  // so a second press changes nothing.
  const [isSelected, setIsSelected] = useState(true);
  const text = sample('Finance', 'المالية');
  return (
    <View style={{ gap: 16 }}>
      {(['outlined', 'filled'] as const).map((variant) => (
        <View key={variant} style={row}>
          <Tag variant={variant} text={text} leadingIcon={IconEnum.Tag} count={0} />
          <Tag
            variant={variant}
            text={text}
            selected={isSelected}
            onPress={() => setIsSelected(true)}
            onClose={() => setIsSelected(false)}
          />
          <Tag variant={variant} text={text} leadingAvatar={{ name: text }} />
          <Tag variant={variant} text={text} count={1000} disabled selected />
        </View>
      ))}
      <ProgressBar value={value} accessibilityLabel="Progress" />
      <Slider value={value} onChange={setValue} onSlidingComplete={setValue} step={5} />
      <Slider defaultValue={30} disabled />
    </View>
  );
}
