/*
 * Shows the attendance of one day inside a FoldedSection. The planned window and its lengths form
 * a coloured bar at the top, and the recorded times follow as entries that getShiftEntries
 * prepares. This component decides whether there is anything to show and how much detail; the
 * wording, signs and tones of the entries are settled in getShiftEntries, and Entry only
 * translates the labels and maps tones to colours.
 */
import { StyleSheet, View } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { globalStyles } from '@/design-system/layout/globalStyles';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import type { RequestedShift } from '@/requests/details/properties/getAttendanceRecordSections';
import { RequestStatusView } from '@/requests/workflow/RequestStatusView';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { FoldedSection } from '../FoldedSection';
import { writeMinutes } from '../writeMinutes';
import { getShiftEntries, type ShiftEntry } from './getShiftEntries';

type Props = {
  employee_shift: RequestedShift | null | undefined;
  /** Also shows the length of the shift and of its break. */
  isDetailed?: boolean;
  /** Also shows a day without a shift, on which all work is overtime. */
  isFreeDayShown?: boolean;
  /**
   * Puts the shortage text in brackets even when isDetailed is off; passed on as it is, and
   * undefined counts as false there.
   */
  isShortageBracketed?: boolean;
};

/** The attendance record of the day that a request is about: planned, worked and missing time. */
export function AttendanceRecordView({
  employee_shift: shift,
  isDetailed = false,
  isFreeDayShown = false,
  isShortageBracketed,
}: Props) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  // One of the two times is enough to draw the bar.
  const hasTimes = Boolean(shift?.shift_start_time || shift?.shift_end_time);
  // For a free day the object needs at least one key, whatever its value, so an empty object still
  // counts as no record.
  const isKnown = hasTimes || (isFreeDayShown && Object.keys(shift ?? {}).length > 0);
  // This return has to stay below the hooks above, which must run in the same order on each
  // render.
  if (!shift || !isKnown) return null;
  // A missing side stays blank: a start of 09:00 without an end gives "09:00 — ".
  const window = `${shift.shift_start_time ?? ''} — ${shift.shift_end_time ?? ''}`;
  // Break first, then the whole shift. Number() accepts minutes sent as text, so "60" passes,
  // while null, undefined and 0 are dropped and leave no icon without a length.
  const lengths = [
    { Icon: drawings.timer, minutes: shift.break_duration },
    { Icon: drawings.clock, minutes: shift.shift_duration },
  ].filter(({ minutes }) => isDetailed && Number(minutes) > 0);
  // isDetailed also turns on the signed form of the entries, so the lengths in the bar and the
  // plus signs come and go together.
  return (
    <FoldedSection title={t('attendance_record')}>
      {hasTimes ? (
        <View style={styles.shift}>
          <View style={styles.strip} />
          <CustomText
            text={keepLeftToRight(window)}
            style={[text.textSemiBold14Gray700, styles.window]}
          />
          {lengths.map(({ Icon, minutes }) => (
            <View key={Icon} style={styles.length}>
              <IconCreator Icon={Icon} size={16} />
              <CustomText text={writeMinutes(minutes)} style={text.textMedium12Gray700} />
            </View>
          ))}
        </View>
      ) : null}
      {getShiftEntries(shift, t, { isSigned: isDetailed, isShortageBracketed }).map(
        (entry, index) => (
          <View key={entry.labelKey} style={styles.entry}>
            {index > 0 ? <View style={globalStyles.borderView} /> : null}
            <Entry {...entry} />
          </View>
        ),
      )}
    </FoldedSection>
  );
}

/**
 * An entry without a tone keeps the black of its text style.
 */
const TONES = { good: appColors.Success700, bad: appColors.Error700 };

/**
 * A remark becomes two badges: the first names what happened, the second gives the amount and is
 * always styled as rejected. In the signed form the remark carries no statusType, so the first
 * badge receives undefined.
 */
function Entry({ labelKey, text, tone, remark }: ShiftEntry) {
  const { t } = useTranslation();
  const styled = TextStyles(useAppContext().theme);
  return (
    <>
      <CustomText text={t(labelKey)} style={styled.textMedium14GRAY600} />
      <View style={styles.value}>
        <CustomText text={text} style={[styled.textBold16Black, tone && { color: TONES[tone] }]} />
        {remark ? (
          <>
            <RequestStatusView
              isSmallStatus
              statusType={remark.statusType}
              statusTitleI18n={t(remark.labelKey)}
            />
            <RequestStatusView isSmallStatus statusType="rejected" statusTitleI18n={remark.text} />
          </>
        ) : null}
      </View>
    </>
  );
}

/**
 * Hiding the overflow clips the square strip to the rounded corners of the bar.
 */
const styles = StyleSheet.create({
  shift: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '#DFE7FD',
  },
  strip: { alignSelf: 'stretch', width: 8, backgroundColor: '#9AB5F9' },
  window: { flex: 1 },
  length: { flexDirection: 'row', alignItems: 'center', gap: 6, marginEnd: 12 },
  entry: { gap: 8 },
  value: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
