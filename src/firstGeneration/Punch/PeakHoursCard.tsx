/*
 * Shows the current time beside a drawing that fits the hour, with a bar for the shift below. It
 * holds no state and reads no data: a new `now` from the parent moves the clock and may change the
 * drawing. A badge appears above the time as soon as one of the two punch flags is set.
 */
import type { Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getShiftWiseLottieCard } from '../start/peakHours';
import { evening, morning } from './dayTimeDrawings';
import { TimeRangeBar } from './TimeRangeBar';

type Props = {
  /**
   * Supplies both the clock text and the hour for the drawing: 13:05 is shown as '1:05 PM' and
   * looks up the drawing for hour 13.
   */
  now: Dayjs;
  /**
   * Passed on to `TimeRangeBar` as text, together with `end`. The parent has already replaced
   * missing times, so neither is optional here.
   */
  start: string;
  end: string;
  /**
   * The punch that is due at this hour has been made: the punch in (`isIn`) or the punch out
   * (`isOut`).
   */
  isIn: boolean;
  isOut: boolean;
};

/**
 * The keys have to match the names that `getShiftWiseLottieCard` returns, because its result is
 * used directly as the index.
 */
const DRAWINGS = { evening, morning };

/** The current time, and how much of the shift has passed. */
export function PeakHoursCard({ now, start, end, isIn, isOut }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.texts}>
          {isIn || isOut ? (
            <View style={[styles.badge, isOut && styles.outBadge]}>
              <Typography variant="labelSmall" appearance={null} style={styles.badgeText}>
                {t(isIn ? 'label.punched_in' : 'label.punched_out')}
              </Typography>
            </View>
          ) : null}
          <Typography variant="headlineMedium">{now.format('h:mm A')}</Typography>
        </View>
        <Picture source={DRAWINGS[getShiftWiseLottieCard(now.hour())]} size={88} />
      </View>
      <TimeRangeBar startingTime={start} endingTime={end} />
    </View>
  );
}

/**
 * `outBadge` is listed after `badge` where it is applied, so it replaces only the background
 * colour and keeps the shape and padding.
 */
const styles = StyleSheet.create({
  card: {
    gap: 24,
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: appColors.BORDER,
    backgroundColor: appColors.WHITE,
    boxShadow: '0px 2px 8px rgba(16, 24, 40, 0.06)',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { gap: 8 },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: appColors.PRIMARY600,
  },
  outBadge: { backgroundColor: appColors.GRAYMODERN },
  badgeText: { color: appColors.WHITE, opacity: 0.9 },
});
