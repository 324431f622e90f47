import { Pressable, StyleSheet, View } from 'react-native';
import { PickerSheet } from '@/components/sheets/PickerSheet/PickerSheet';
import type { CalendarType } from '@/data/attendance/attendanceQueries';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { CALENDARDATA, CALENDARDATA_REPORT } from './CALENDARDATA';

type Props = {
  showCalendar: boolean;
  calendarType: CalendarType;
  fromReport: boolean;
  selectedDayType: (type: CalendarType) => void;
  onClose: () => void;
};

/** Chooses between the views of a day, a week and a month. */
export function CalendarModal({
  showCalendar,
  calendarType,
  fromReport,
  selectedDayType,
  onClose,
}: Props) {
  const { t } = useTranslation();
  return (
    <PickerSheet isVisible={showCalendar} title={t('calendar_view')} onClose={onClose}>
      <View role="radiogroup" style={styles.list}>
        {(fromReport ? CALENDARDATA_REPORT : CALENDARDATA).map(({ title, icon, lable }) => (
          <Pressable
            key={title}
            role="radio"
            aria-checked={title === calendarType}
            onPress={() => {
              onClose();
              selectedDayType(title);
            }}
            style={({ pressed }) => [
              styles.row,
              (pressed || title === calendarType) && styles.chosen,
            ]}
          >
            <Picture source={images[icon]} size={24} />
            <Typography variant="titleSmall">{t(lable)}</Typography>
          </Pressable>
        ))}
      </View>
    </PickerSheet>
  );
}

const styles = StyleSheet.create({
  list: { gap: 4, padding: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 12,
    borderRadius: 6,
  },
  chosen: { backgroundColor: appColors.GRAY100 },
});
