import { usePunchRestrictionQuery } from '@/data/punch/punchRestrictionApi';
import { isValidPosition, useGeolocation } from '../geolocation/useLocationStore';
import { isOutOfRange } from './validLocations';

/** Whether the device's position is still unknown or being updated. */
export function useLocationFetching(): boolean {
  const { isLoading, position } = useGeolocation();
  return isLoading || !isValidPosition(position);
}

export type RangeStatus = 'fetching' | 'inRange' | 'outOfRange';

/**
 * Whether the device is at a permitted place. "fetching" until the position and the places are
 * known.
 */
export function useRangeStatus(): RangeStatus {
  const { position } = useGeolocation();
  const isFetching = useLocationFetching();
  const { data } = usePunchRestrictionQuery();
  if (isFetching || !data) return 'fetching';
  return isOutOfRange(data, position) ? 'outOfRange' : 'inRange';
}
