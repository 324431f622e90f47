/*
 * Draws a card with a green check mark and a text saying that everything is up to date.
 * LeaveSections puts it into an empty section while other sections still have something to show.
 */
import { View } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { leaveCardStyles } from './leaveCardStyles';

/** Shown for a part of the period without leaves. */
export function WeeklyEmptyCardView() {
  const { t } = useTranslation();
  return (
    <View style={leaveCardStyles.card}>
      <Picture source={drawings.checkCircle} size={24} color={appColors.SUCCESS} />
      <Typography appearance="secondary">{t('label.you_are_up_to_date')}</Typography>
    </View>
  );
}
