import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import type { PunchRestriction } from '@/data/punch/PunchRestriction';
import { usePunchRestrictionQuery } from '@/data/punch/punchRestrictionApi';
import { LinearGradient } from '@/design-system/images/LinearGradient';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { Room } from '@/design-system/Room/Room';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { normalize } from '@/design-system/text/normalize';
import { useTranslation } from '@/i18n/useTranslation';
import { IsCoveredContext } from '../widgets/IsCoveredContext';
import { useHomeHeightsStore } from '../widgets/useHomeHeightsStore';
import { AttendanceLocations } from './AttendanceLocations';
import { AttendanceShift } from './AttendanceShift';
import {
  getAttendanceCardAnimation,
  getAttendanceCardBackgroundColors,
  isEveningHour,
} from './dayTimes';

type Props = {
  punchLoading: boolean;
  onPunchIn: () => void;
  /** The hour of the device's clock. The colours and drawing of the card depend on it. */
  currentHour: number;
};

const FROM_RIGHT = { start: { x: 1, y: 0 }, end: { x: 0, y: 0 } };
const SLOPING = { useAngle: true, angle: 120 };

/** Today's shift, the button to punch, and whether the device is at a permitted place. */
export function AttendanceCard(props: Props) {
  const { data, error, refetch } = usePunchRestrictionQuery();
  const height = useHomeHeightsStore((heights) => heights.attendance);
  const isCovered = use(IsCoveredContext);
  const isAwaited = !data && !error;
  return (
    // The new key drops the height that was reserved while placeholders covered home.
    <Room key={String(isCovered)} isAwaited={isAwaited}>
      {isAwaited ? (
        <Skeleton style={[styles.placeholder, height !== undefined && { height }]} />
      ) : null}
      {data ? <PunchCard {...props} restriction={data} /> : null}
      {!data && error ? (
        <View style={styles.failure}>
          <LoadFailure error={error} onRetry={refetch} isSmall />
        </View>
      ) : null}
    </Room>
  );
}

function PunchCard({
  restriction,
  punchLoading,
  onPunchIn,
  currentHour,
}: Props & { restriction: PunchRestriction }) {
  const { t } = useTranslation();
  const isNight = isEveningHour(currentHour);
  return (
    <View
      style={styles.card}
      onLayout={({ nativeEvent }) =>
        useHomeHeightsStore.setState({ attendance: nativeEvent.layout.height })
      }
    >
      <LinearGradient
        colors={getAttendanceCardBackgroundColors(currentHour)}
        {...(isNight ? SLOPING : FROM_RIGHT)}
        style={styles.top}
      >
        <View style={styles.row}>
          <View style={layoutSharedStyles.flex}>
            <AttendanceShift
              day={restriction.shift_records[0]}
              punchLoading={punchLoading}
              isNight={isNight}
            />
          </View>
          <Picture source={getAttendanceCardAnimation(currentHour)} size={64} />
        </View>
        <CustomButton
          testID="clock-in-out-btn"
          text={t('label.punch_in-punch_out')}
          disabled={punchLoading}
          onPress={onPunchIn}
          style={[styles.button, isNight && styles.nightButton]}
        />
      </LinearGradient>
      <AttendanceLocations restriction={restriction} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Includes the strip with the permitted places, which most employees have.
  placeholder: { height: normalize(152) + 91, borderRadius: 12 },
  // Fills the height of the card, so that nothing below moves.
  failure: {
    flexGrow: 1,
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: appColors.WHITE,
  },
  card: { borderRadius: 12, overflow: 'hidden' },
  top: { minHeight: normalize(152), padding: 12, justifyContent: 'space-between' },
  // Has room for the worked hours in Arabic, whose lines are higher, also while they are hidden.
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, minHeight: 80 },
  button: { minHeight: 48 },
  nightButton: { backgroundColor: appColors.CHARCOAL },
});
