import type { PunchLocation } from '@/data/punch/PunchLocation';
import {
  type PunchRestriction,
  PunchWindow,
  RestrictionConfigEnum,
} from '@/data/punch/PunchRestriction';
import {
  getShiftLocations,
  hasSeparateLocations,
  isLocationInRange,
  withoutRepeats,
} from './validLocations';

export type AllowedLocation = PunchLocation & {
  /** Undefined until the device's position is known. */
  is_in_range?: boolean;
};

/**
 * The permitted places for the attendance card at the moment `now`. `position` is undefined until
 * it is known.
 */
export function listAllowedLocations(
  restriction: PunchRestriction | undefined,
  position: { latitude: number; longitude: number } | undefined,
  now: Date,
) {
  const isFree =
    restriction?.punch_restriction_config?.key === RestrictionConfigEnum.NO_RESTRICTION;
  const mark = (locations: readonly PunchLocation[] = []): AllowedLocation[] =>
    // Without a restriction no places are listed, because the card would show them as out of range.
    (isFree ? [] : locations).map((location) => ({
      ...location,
      is_in_range: position && isLocationInRange(position, location),
    }));
  const ofShifts = getShiftLocations(restriction, now);
  const punchIn = mark(ofShifts ? [] : restriction?.punch_in_locations);
  const punchOut = mark(ofShifts ? [] : restriction?.punch_out_locations);
  const all = mark(ofShifts ?? restriction?.locations);
  const unique: AllowedLocation[] = withoutRepeats([...punchIn, ...punchOut, ...all]);

  const getDisplayed = () => {
    if (!hasSeparateLocations(restriction)) return all;
    if (restriction?.current_punch_window === PunchWindow.IN_PUNCH) return punchIn;
    return restriction?.current_punch_window === PunchWindow.OUT_PUNCH ? punchOut : unique;
  };
  const displayed = getDisplayed();
  return {
    punchIn,
    punchOut,
    displayed,
    /** The place to show where there is room for only one. */
    shown: displayed.find(({ is_in_range }) => is_in_range) ?? displayed[0],
    totalUnique: unique.length,
  };
}
