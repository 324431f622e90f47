/*
 * Prints one sample line in each typography variant, then two texts that show colour, underline
 * and alignment.
 */
import { View } from 'react-native';
import { Typography } from '@/design-system/Typography/Typography';
import { useTypographyVariantStyles } from '@/design-system/Typography/useTypographyVariantStyles';
import { sample } from '../sample';

export function TypographySection() {
  const { themedStyles } = useTypographyVariantStyles();
  // Reading the names from the styles makes a new variant appear here without an edit. The cast is
  // needed because Object.keys returns string[], which the variant prop wouldn't accept.
  const variants = Object.keys(themedStyles) as (keyof typeof themedStyles)[];
  return (
    <View style={{ gap: 8 }}>
      {variants.map((variant) => (
        <Typography key={variant} variant={variant} numberOfLines={1}>
          {sample('Good morning, Sarah 07:42', 'صباح الخير يا سارة 07:42')}
        </Typography>
      ))}
      <Typography appearance="secondary">
        {sample(
          'Your shift started at 08:30 AM and ends at 05:30 PM. You have 21 days of leave left.',
          'بدأ دوامك الساعة 08:30 ص وينتهي الساعة 05:30 م. رصيد إجازاتك 21 يومًا.',
        )}
      </Typography>
      <Typography appearance="stateDanger" decoration="underline" align="right">
        {sample('At the end, underlined', 'في النهاية، وتحته خط')}
      </Typography>
    </View>
  );
}
