/*
 * Shows where today's first shift takes place, any surplus time, and the hours worked against
 * those scheduled. It picks one of three views in order: a spinner while a punch is loading, a
 * bare "--" when there is no day or shift, and otherwise the full details. All three use the same
 * pill, whose colours follow isNight. The worked time is computed from the day record and the
 * current minute, so it is refreshed as the clock ticks.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useMinuteTick } from '@/core/clock/clockTicks';
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import {
  convertDifferenceMinutes,
  convertMinutes,
  convertNumberToDisplayTime,
} from '@/utils/durations';
import { keepSign } from '@/utils/keepLeftToRight';
import { getWorkedToday } from '../data/punch/workingShifts';

type Props = {
  /**
   * Undefined when the list of shift records is empty, as the card passes its first element.
   */
  day: AttendanceDayRecord | undefined;
  punchLoading: boolean;
  /** The card has its dark colours. */
  isNight: boolean;
};

/** The place of today's shift and how much of it has been worked. */
export function AttendanceShift({ day, punchLoading, isNight }: Props) {
  const { t } = useTranslation();
  const color = isNight ? appColors.WHITE : appColors.GRAY_BLUE800;
  // Takes the first shift only. The empty default makes shift undefined for a missing day or list,
  // where destructuring undefined would throw.
  const [shift] = day?.employee_shifts ?? [];
  // Called before the early returns, since hooks must run in the same order on every render, even
  // though only the last view uses the time.
  const now = useMinuteTick(true);
  // Comes before the check for a missing day, so the progress of a punch is shown even on a day
  // without a shift.
  if (punchLoading) {
    return (
      <Pill isNight={isNight}>
        <ActivityIndicator size={14} color={color} />
        <PillText color={color} text={t('label.fetching_location...')} />
      </Pill>
    );
  }
  const pin = <Icon icon={IconEnum.LocationDot} size={3} appearance={null} style={{ color }} />;
  if (!day || !shift) {
    return (
      <Pill isNight={isNight}>
        {pin}
        <PillText color={color} text="--" />
      </Pill>
    );
  }
  // Null counts as 0, and only a positive difference gets a pill: 25 shows one, while 0 and -25
  // show none. With that pill present the place is held to 60% of the width, and the surplus pill
  // does not shrink, so a long address is cut and not the time.
  const surplus = day.total_work_difference ?? 0;
  return (
    <View style={layoutSharedStyles.gap8}>
      <View style={styles.pills}>
        <Pill isNight={isNight} style={surplus > 0 && styles.place}>
          {pin}
          <PillText color={color} text={shift.location?.address_i18n ?? '--'} />
        </Pill>
        {surplus > 0 ? (
          <Pill isNight={isNight} style={layoutSharedStyles.flexShrink0}>
            <PillText color={color} text={keepSign(convertDifferenceMinutes(surplus))} />
          </Pill>
        ) : null}
      </View>
      <Typography variant="headlineSmall" appearance={null} style={{ color }}>
        {convertNumberToDisplayTime(getWorkedToday(day, now.toDate()))}
        <Typography variant="bodyMedium" appearance={null} style={{ color }}>
          {`/${convertMinutes(day.total_scheduled_duration ?? 0)}`}
        </Typography>
      </Typography>
    </View>
  );
}

type PillProps = { isNight: boolean; children: ReactNode; style?: StyleProp<ViewStyle> };

/**
 * The caller's style comes last in the array, so it overrides the shared pill styles, as it does
 * with flexShrink for the surplus.
 */
const Pill = ({ isNight, children, style }: PillProps) => (
  <View style={[styles.pill, isNight && styles.nightPill, style]}>{children}</View>
);

/**
 * A single line that may shrink, so text too long for its pill is truncated and does not push past
 * the edge.
 */
const PillText = ({ color, text }: { color: string; text: string }) => (
  <Typography
    variant="bodySmall"
    appearance={null}
    numberOfLines={1}
    style={[layoutSharedStyles.flexShrink, { color }]}
  >
    {text}
  </Typography>
);

/**
 * The radius of 15 is half of the height of 30, which gives the pill its round ends; change the
 * two together. The start alignment keeps a pill as wide as its content where it stands alone in a
 * column.
 */
const styles = StyleSheet.create({
  pills: { flexDirection: 'row', gap: 8 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexShrink: 1,
    gap: 4,
    height: 30,
    paddingHorizontal: 10,
    borderRadius: 15,
    backgroundColor: appColors.WHITE,
  },
  place: { maxWidth: '60%' },
  nightPill: { backgroundColor: appColors.white20 },
});
