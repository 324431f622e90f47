/*
 * Shows one day with its date, a button with the number of punches, and a body that depends on the
 * record. Without a record the body is an empty state, with a record but no shifts a DaySummary,
 * and otherwise one ShiftList per shift. The button opens the sheet with the punches, whose
 * visibility is held here. Requests and rules are passed up through the callbacks, completed with
 * the date or the shift concerned.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { AttendanceTabDay } from '@/data/attendance/AttendanceRecordsData';
import { Empty } from '@/design-system/Empty/Empty';
import { noShift } from '@/design-system/images/illustrations/noShift';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { outlinedBox } from '@/design-system/layout/outlinedBox';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import type { AttendanceActions } from '../useAttendanceRequests';
import { DaySummary } from './DaySummary';
import { PunchesRecordModal } from './PunchesRecordModal';
import { PunchLocationRestrictionBanner } from './PunchLocationRestrictionBanner';
import { ShiftList } from './ShiftList';

type Props = AttendanceActions & {
  /**
   * Used for the heading and for new requests, so both work even when there is no record.
   */
  selectedDate: string;
  /** Undefined on a day for which nothing was scheduled. */
  currentDayRecord?: AttendanceTabDay;
  /**
   * Needed only by the banner, which checks its reminder for this employee.
   */
  employeeId: number | string;
};

/** The record of a day: its shifts with their punches. */
export function RecordsTab({
  selectedDate,
  currentDayRecord,
  employeeId,
  onNewRequest,
  onShowRules,
}: Props) {
  const { t } = useTranslation();
  // Kept here rather than in the sheet because the button opens it and the sheet closes it.
  const [isOpen, setIsOpen] = useState(false);
  // The empty object makes destructuring work without a record. All three values are then
  // undefined, so the button shows 0, is faded and disabled, and no sheet is mounted.
  const { id, punch_count, employee_shifts } = currentDayRecord ?? {};
  // A record whose shift list is missing is treated like one with an empty list and leads to
  // DaySummary.
  const shifts = employee_shifts ?? [];
  // A new request names its shift by position in `shifts`, so the second shift sends 1. Sorting or
  // filtering the list here would change which shift an index refers to. The rules callback
  // receives the shift itself instead.
  return (
    <View style={styles.tab}>
      <View style={styles.header}>
        <Typography variant="titleSmall" style={styles.date}>
          {dayjs(selectedDate).format('dddd D MMMM')}
        </Typography>
        <Pressable
          role="button"
          aria-label={`${t('punches')} (${punch_count ?? 0})`}
          disabled={!id}
          onPress={() => setIsOpen(true)}
          style={({ pressed }) => [styles.punches, (pressed || !id) && styles.faded]}
        >
          <Typography variant="labelLarge">{punch_count ?? 0}</Typography>
          <Picture source={images.fingerPrint} size={24} />
        </Pressable>
      </View>
      <PunchLocationRestrictionBanner employeeId={employeeId} />
      {currentDayRecord && shifts.length === 0 ? <DaySummary record={currentDayRecord} /> : null}
      {currentDayRecord &&
        shifts.map((shift, shiftIndex) => (
          <ShiftList
            key={shift.id}
            currentDayRecord={currentDayRecord}
            shiftItem={shift}
            onNewRequest={() => onNewRequest({ date: selectedDate, shiftIndex, mode: 'Day' })}
            onShowRules={() => onShowRules(shift)}
          />
        ))}
      {currentDayRecord ? null : (
        <Empty
          mediaSlot={<Picture source={noShift} style={styles.picture} />}
          title={t('no_shift_was_scheduled_on_this_day')}
          description={t('contact_you_admin_if_you_this_incorrect')}
        />
      )}
      {id ? (
        <PunchesRecordModal recordId={id} isVisible={isOpen} onClose={() => setIsOpen(false)} />
      ) : null}
    </View>
  );
}

/**
 * `outlinedBox` is spread last, so its values win over equal keys above it. The minimum height
 * keeps the button 44 high even though its icon is only 24.
 */
const styles = StyleSheet.create({
  tab: { gap: 12, padding: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  date: { flex: 1 },
  punches: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 12,
    ...outlinedBox,
  },
  faded: { opacity: 0.4 },
  picture: { alignSelf: 'center' },
});
