/*
 * Fills the free space with a centred picture and a message that there are no leave requests yet.
 * The picture exists in two variants, and the layout direction picks one, not the language:
 * right-to-left layouts get todayInsightAR, others todayInsightEN.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { direction } from '@/platform/direction';

/** Shown when there are no leaves in the period. */
export function DailyEmptyLeavesView() {
  const { t } = useTranslation();
  return (
    <View style={styles.place}>
      <Picture source={direction.isRTL ? images.todayInsightAR : images.todayInsightEN} />
      <Typography variant="labelLarge">{t('no_leaves_request_yet')}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
});
