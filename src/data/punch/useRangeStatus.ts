import { isValidPosition, useGeolocation } from '@/data/geolocation/useLocationStore';
import { usePunchRestrictionQuery } from './punchRestrictionApi';
import { isOutOfRange } from './validLocations';

/** Whether the screen still has to say that it looks for the device. */
export function useLocationFetching(): boolean {
  const { isLoading, position } = useGeolocation();
  return isLoading || !isValidPosition(position);
}

/** Whether the device is at a permitted place; "fetching" until that is known. */
export type RangeStatus = 'fetching' | 'inRange' | 'outOfRange';

export function useRangeStatus(): RangeStatus {
  const { position } = useGeolocation();
  const isFetching = useLocationFetching();
  const { data } = usePunchRestrictionQuery();
  if (isFetching || !data) return 'fetching';
  return isOutOfRange(data, position) ? 'outOfRange' : 'inRange';
}
