/*
 * Draws a translated "or" in the middle of a row, with a separator line on either side. Both lines
 * sit in flexible boxes, so they share the width that the word leaves over and the word stays
 * centred.
 */
import { View } from 'react-native';
import { Separator } from '@/design-system/Separator/Separator';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/** The word "or" between two alternatives. */
export function OrSeparator() {
  const { t } = useTranslation();
  return (
    <View style={[layoutSharedStyles.rowCenter, layoutSharedStyles.gap12, layoutSharedStyles.mv20]}>
      <View style={layoutSharedStyles.flex}>
        <Separator />
      </View>
      <Typography variant="bodySmall" appearance="tertiary">
        {t('label.or')}
      </Typography>
      <View style={layoutSharedStyles.flex}>
        <Separator />
      </View>
    </View>
  );
}
