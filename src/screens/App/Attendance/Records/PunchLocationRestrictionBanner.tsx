/*
 * Shows an announcement while the reminder is due and hides it once it has been closed. Whether it
 * is due comes from usePunchRestrictionReminder, and closing it reports the same reminder, BANNER,
 * as viewed. A local flag covers the time until the reminder's own state catches up.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMarkAttendanceReminderViewed } from '@/data/attendance/attendanceReminders';
import { drawings } from '@/design-system/images/drawings';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { BANNER, usePunchRestrictionReminder } from './usePunchRestrictionReminder';

/**
 * The key of the description is this one with `.description` appended, so changing it affects both
 * texts.
 */
const TITLE =
  'attedance_tracking_methods.punch_locations.banner.new_eddition.punching_from_specific_location';

/**
 * Announces a new method of punching to employees who manage these methods, until they close the
 * banner.
 */
export function PunchLocationRestrictionBanner({ employeeId }: { employeeId: number | string }) {
  const { t } = useTranslation();
  const { isDue } = usePunchRestrictionReminder(employeeId);
  const { mutate: markViewed } = useMarkAttendanceReminderViewed();
  // Lasts only as long as the component is mounted. After that, `isDue` alone decides again.
  const [isClosed, setIsClosed] = useState(false);
  // This return must stay below the hooks, since React needs the same hooks to be called on every
  // render.
  if (!isDue || isClosed) return null;

  const close = () => {
    // Hides the banner at once, without waiting for the call below to finish.
    setIsClosed(true);
    void markViewed(BANNER);
  };
  return (
    <View style={styles.banner}>
      <Picture source={drawings.mapMarker} size={18} />
      <View style={styles.texts}>
        <Typography variant="titleSmall">{t(TITLE)}</Typography>
        <Typography variant="bodySmall">{t(`${TITLE}.description`)}</Typography>
      </View>
      <Pressable role="button" aria-label={t('label.close')} hitSlop={UXTapZone} onPress={close}>
        <Picture source={images.xClose} size={16} />
      </Pressable>
    </View>
  );
}

/**
 * The start border overrides the general width of 1 and, being a start border, changes sides with
 * the writing direction.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderStartWidth: 4,
    borderColor: appColors.GRAY300,
    borderRadius: 8,
    backgroundColor: appColors.WHITE,
  },
  texts: { flex: 1, gap: 4 },
});
