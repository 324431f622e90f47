/*
 * Shows a plain card, a pair of cards that work as a single choice, disabled cards with and
 * without selection, and separators around a word, with a link at the end. The only state is the
 * index of the chosen card of the pair.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Card } from '@/design-system/Card/Card';
import { Link } from '@/design-system/Link/Link';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';
import { sample } from '../sample';

export function CardSection() {
  // One index for both cards makes the choice exclusive: it starts at 0, "One way", and pressing
  // "Round trip" sets 1, which selects that card and deselects the first in the same render.
  const [choice, setChoice] = useState(0);
  return (
    <View style={{ gap: 12 }}>
      <Card>
        <Typography variant="titleMedium">{sample('Annual leave', 'إجازة سنوية')}</Typography>
        <Typography appearance="secondary">
          {sample('12 to 16 March, 5 days', '12 إلى 16 مارس، 5 أيام')}
        </Typography>
      </Card>
      {[sample('One way', 'ذهاب فقط'), sample('Round trip', 'ذهاب وعودة')].map((text, index) => (
        <Card key={text} interactive selected={choice === index} onPress={() => setChoice(index)}>
          <Typography variant="titleSmall">{text}</Typography>
        </Card>
      ))}
      <Card interactive disabled>
        <Typography variant="titleSmall">{sample('Not available', 'غير متاح')}</Typography>
      </Card>
      <Card interactive selected disabled>
        <Typography variant="titleSmall">{sample('Chosen for you', 'محدد مسبقًا')}</Typography>
      </Card>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <Separator style={{ flex: 1 }} />
        <Typography appearance="tertiary">{sample('or', 'أو')}</Typography>
        <Separator style={{ flex: 1 }} />
      </View>
      <Link variant="labelMedium">{sample('Forgot password?', 'نسيت كلمة المرور؟')}</Link>
    </View>
  );
}
