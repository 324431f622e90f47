/*
 * Shows the strip beneath the attendance card with one permitted place, a coloured dot and a range
 * badge, and opens the full list when there are more places. The restriction, the device's
 * position and the current minute go into listAllowedLocations, whose result feeds both the strip
 * and the list. One status value is derived from it, so the dot and the badge agree.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useMinuteTick } from '@/core/clock/clockTicks';
import type { PunchRestriction } from '@/data/punch/PunchRestriction';
import { appColors } from '@/design-system/palette/appColors';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { keepSign } from '@/utils/keepLeftToRight';
import { useGeolocation } from '../data/geolocation/useLocationStore';
import { listAllowedLocations } from '../data/punch/listAllowedLocations';
import { type RangeStatus, useLocationFetching } from '../data/punch/useRangeStatus';
import { hasSeparateLocations } from '../data/punch/validLocations';
import { PunchAllowedLocations } from './PunchAllowedLocations';
import { RangeBadge } from './RangeBadge';

/**
 * Has a colour for every RangeStatus, so a status added to that type must get one here before the
 * code type-checks.
 */
const DOTS: Record<RangeStatus, string> = {
  fetching: appColors.TERTIARY,
  inRange: appColors.GREEEN_BOLD,
  outOfRange: appColors.DarkYellow,
};

/** The bottom of the attendance card: the permitted place, and whether the device is there. */
export function AttendanceLocations({ restriction }: { restriction: PunchRestriction }) {
  const { t } = useTranslation();
  const { position } = useGeolocation();
  // While this is true the position is withheld from the calculation below, so a place is not
  // judged by a position that is about to be replaced.
  const isFetching = useLocationFetching();
  // The time is an input to the calculation, and the tick renders the strip again each minute, so
  // the chosen place can change without a new position.
  const now = useMinuteTick(true);
  const [isOpen, setIsOpen] = useState(false);
  const { punchIn, punchOut, displayed, shown, totalUnique } = listAllowedLocations(
    restriction,
    isFetching ? undefined : position,
    now.toDate(),
  );
  // Without a place there is nothing to show, and the strip and its dialog are both left out. The
  // return has to stay below the hooks, which must run in the same order on every render.
  if (!shown) return null;

  // Fetching is tested first, because is_in_range was then worked out without a position and would
  // read as out of range if it is false or unset.
  const getStatus = (): RangeStatus => {
    if (isFetching) return 'fetching';
    return shown.is_in_range ? 'inRange' : 'outOfRange';
  };
  const status = getStatus();
  // The strip itself names one place, hence the subtraction. With 3 unique places, others is 2:
  // the strip acts as a button and shows the line with the count. With 1 it is 0, so the press is
  // disabled and the role is dropped.
  const others = totalUnique - 1;
  // An empty address of the chosen place falls back to that of the first shift in the first
  // record, because || also skips empty text. The list opens on the tab of the current punch
  // window, or on punching in when there is none.
  return (
    <>
      <Pressable
        role={others > 0 ? 'button' : undefined}
        disabled={others === 0}
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [styles.strip, pressed && styles.pressed]}
      >
        <View style={styles.row}>
          <View style={[styles.dot, { backgroundColor: DOTS[status] }]} />
          <Typography
            variant="titleSmall"
            appearance={null}
            numberOfLines={1}
            style={[layoutSharedStyles.flex, { color: appColors.BLACK }]}
          >
            {shown.address_i18n ||
              restriction.shift_records[0]?.employee_shifts?.[0]?.location?.address_i18n}
          </Typography>
          <RangeBadge status={status} />
        </View>
        {others > 0 ? (
          <>
            <View style={styles.rule} />
            <Typography variant="bodySmall" appearance={null} style={{ color: appColors.TERTIARY }}>
              {keepSign(t('label.other_allowed_locations_count', { count: others }))}
            </Typography>
          </>
        ) : null}
      </Pressable>
      <PunchAllowedLocations
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        locations={displayed}
        punchInLocations={punchIn}
        punchOutLocations={punchOut}
        initialTab={restriction.current_punch_window ?? 'in_punch'}
        showTabs={hasSeparateLocations(restriction)}
      />
    </>
  );
}

/**
 * The radius of 12 matches that of the card around the strip, and only the bottom corners are
 * rounded because the strip joins the coloured part above it.
 */
const styles = StyleSheet.create({
  strip: {
    gap: 10,
    padding: 16,
    borderBottomStartRadius: 12,
    borderBottomEndRadius: 12,
    backgroundColor: appColors.TERTIARY_BORDER,
  },
  pressed: { opacity: 0.7 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: {
    width: 10,
    height: 10,
    borderWidth: 2,
    borderRadius: 5,
    borderColor: appColors.WHITE,
  },
  rule: { height: 1, backgroundColor: appColors.LIGHT_GREY },
});
