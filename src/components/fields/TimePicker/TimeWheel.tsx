/*
 * Shows a time as turning wheels and reports each turn as a new `Date`. The wheels work with
 * indexes into lists of labels, so hours are converted to an index for display and back on change.
 * Changes go through one function that starts from the latest time in a ref, which is set again
 * whenever the parent passes another `value`.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { direction } from '@/platform/direction';
import { atHour } from './atHour';
import { AROUND, ROW, Wheel } from './Wheel';

type Props = {
  /** Only its hours and minutes count. */
  value: Date;
  onChange: (value: Date) => void;
  is12Hours?: boolean;
};

/**
 * Two-digit labels counting up from `first`: `count(11, 1)` gives "01" to "11".
 */
const count = (length: number, first = 0) =>
  Array.from({ length }, (_, index) => String(index + first).padStart(2, '0'));

const HOURS = count(24);
/**
 * "12" comes first so that the index equals `hour % 12`: midnight and noon are both index 0, and
 * 15 is index 3, "03".
 */
const HALF_DAY = ['12', ...count(11, 1)];
const MINUTES = count(60);
/** Not translated: the client writes times with AM and PM in Arabic, too. */
const HALVES = ['AM', 'PM'];

/** Wheels for hour and minute, which are in left-to-right order in Arabic, too. */
export function TimeWheel({ value, onChange, is12Hours = false }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const hour = value.getHours();
  // 0 for hours 0 to 11 and 1 for 12 to 23, which are also the indexes in `HALVES`.
  const half = Math.floor(hour / 12);

  // Several wheels may turn at once, so each one changes the latest time, not the rendered one.
  const latest = useRef(value);
  // Takes over a time set from outside, before the screen is painted and so before the user can
  // turn a wheel on it.
  useLayoutEffect(() => {
    latest.current = value;
  }, [value]);
  // The ref is updated at once, without waiting for a render. If 10:20 gets hour 11 and then
  // minute 45 before the next render, the second turn starts from 11:20 and gives 11:45, not
  // 10:45.
  const change = (turn: (time: Dayjs) => Dayjs) => {
    latest.current = turn(dayjs(latest.current)).toDate();
    onChange(latest.current);
  };

  // With half days, each wheel keeps the other's part: at 15:00, hour index 4 gives 12 * 1 + 4 =
  // 16, and AM then gives 12 * 0 + 16 % 12 = 4.
  return (
    <View style={[styles.wheels, direction.isRTL && styles.turned]}>
      <View style={[styles.band, { backgroundColor: theme.GRAY100 }]} />
      <View style={[styles.clock, direction.isRTL && styles.turned]}>
        {is12Hours ? (
          <Wheel
            label={t('hour')}
            options={HALF_DAY}
            index={hour % 12}
            onChange={(index) =>
              change((time) => atHour(time, 12 * Math.floor(time.hour() / 12) + index))
            }
          />
        ) : (
          <Wheel
            label={t('hour')}
            options={HOURS}
            index={hour}
            onChange={(index) => change((time) => atHour(time, index))}
          />
        )}
        <Typography aria-hidden variant="titleMedium">
          :
        </Typography>
        <Wheel
          label={t('Min')}
          options={MINUTES}
          index={value.getMinutes()}
          onChange={(index) => change((time) => time.minute(index))}
        />
      </View>
      {is12Hours ? (
        <Wheel
          label={`${t('AM')} / ${t('PM')}`}
          options={HALVES}
          index={half}
          onChange={(index) => change((time) => atHour(time, 12 * index + (time.hour() % 12)))}
        />
      ) : null}
    </View>
  );
}

/**
 * The band marks the chosen row: it starts below `AROUND` rows, is one row high, and lies behind
 * the wheels because it is rendered first. In a right-to-left layout `row-reverse` runs from left
 * to right, and both nested rows need it.
 */
const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  clock: { flexDirection: 'row', alignItems: 'center' },
  turned: { flexDirection: 'row-reverse' },
  band: {
    position: 'absolute',
    start: 16,
    end: 16,
    top: AROUND * ROW,
    height: ROW,
    borderRadius: 12,
  },
});
