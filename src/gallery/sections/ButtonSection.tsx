/*
 * Shows each button variant with a trailing icon, as danger, disabled, loading and with an icon
 * alone, then the smaller sizes and a label too long for one line. The buttons have no press
 * handler, as only their look and states matter here.
 */
import { View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { sample } from '../sample';

const VARIANTS = ['primary', 'secondary', 'tertiary', 'dashed'] as const;
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 } as const;

export function ButtonSection() {
  const text = sample('Submit', 'إرسال');
  // Spread into the first button of each row. The arrow means "onwards", so it has to be flipped
  // in right-to-left.
  const next = { iconTrailing: IconEnum.ArrowRight, flipIconTrailingForRTL: true };
  // The button with only an icon gets the text as its accessibility label, since it has no visible
  // one to be announced.
  return (
    <View style={{ gap: 12 }}>
      {VARIANTS.map((variant) => (
        <View key={variant} style={row}>
          <Button variant={variant} text={text} {...next} />
          <Button variant={variant} text={text} appearance="danger" />
          <Button variant={variant} text={text} disabled />
          <Button variant={variant} text={text} loading />
          <Button variant={variant} iconLeading={IconEnum.Plus} accessibilityLabel={text} />
        </View>
      ))}
      <View style={row}>
        <Button size="m" text={text} iconLeading={IconEnum.Check} />
        <Button size="s" text={text} iconLeading={IconEnum.Check} />
        <Button size="xs" text={text} iconLeading={IconEnum.Check} />
      </View>
      <Button
        text={sample(
          'A label that is longer than the screen is wide goes on in a second line',
          'نص أطول من عرض الشاشة يستمر في سطر ثانٍ حتى يظهر كاملًا للقارئ',
        )}
      />
    </View>
  );
}
