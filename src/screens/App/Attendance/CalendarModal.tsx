/*
 * Shows a sheet of calendar views as a radio group, with a separate list of options when it is
 * opened from the report. It holds no state: the caller owns both the visibility and the current
 * view, and gets the new one through selectedDayType.
 */
import { StyleSheet, View } from 'react-native';
import { PickerSheet } from '@/components/sheets/PickerSheet/PickerSheet';
import type { CalendarType } from '@/data/attendance/attendanceQueries';
import { images } from '@/design-system/images/images';
import { useTranslation } from '@/i18n/useTranslation';
import { CALENDARDATA, CALENDARDATA_REPORT } from './CALENDARDATA';
import { ChoiceRow } from './ChoiceRow';

/**
 * An option's title doubles as its value: it is compared with calendarType and handed to
 * selectedDayType. The visible text comes from lable, a translation key.
 */
type Props = {
  showCalendar: boolean;
  calendarType: CalendarType;
  fromReport: boolean;
  selectedDayType: (type: CalendarType) => void;
  onClose: () => void;
};

/** Lets people choose the view of a day, a week or a month. */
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
        {(fromReport ? CALENDARDATA_REPORT : CALENDARDATA).map(({ id, title, icon, lable }) => (
          <ChoiceRow
            key={id}
            role="radio"
            aria-checked={title === calendarType}
            icon={images[icon]}
            text={t(lable)}
            isChosen={title === calendarType}
            onPress={() => {
              // Pressing the view that is already chosen takes the same path, so selectedDayType
              // must accept an unchanged value.
              onClose();
              selectedDayType(title);
            }}
          />
        ))}
      </View>
    </PickerSheet>
  );
}

const styles = StyleSheet.create({
  list: { gap: 4, padding: 16 },
});
