/*
 * Draws a yellow box with an icon beside a translated text. It has no props and no condition of
 * its own: `ReportSummaryCard` decides when to show it, which is when at least one day is
 * incomplete.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/** Warns that incomplete records may lead to deductions. */
export function CustomWrongCard() {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      <Picture source={images.wrong_icon} size={20} color={appColors.Warning700} />
      <Typography appearance={null} style={styles.text}>
        {t('incompelete_records_message')}
      </Typography>
    </View>
  );
}

/**
 * `flex: 1` gives the text the width left by the icon, so a long translation wraps inside the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: appColors.YELLOW,
    borderRadius: 12,
    backgroundColor: appColors.YELLOW_LIGHT,
  },
  text: { flex: 1, color: appColors.Warning700 },
});
