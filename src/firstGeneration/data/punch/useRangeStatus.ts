import { usePunchRestrictionQuery } from '@/data/punch/punchRestrictionApi';
import { isValidPosition, useGeolocation } from '../geolocation/useLocationStore';
import { isOutOfRange } from './validLocations';

/** Whether the screen still has to say that it looks for the device. */
export function useLocationFetching(): boolean {
  const { isLoading, position } = useGeolocation();
  return isLoading || !isValidPosition(position);
}

export type RangeStatus = 'fetching' | 'inRange' | 'outOfRange';

/** Whether the device is at a permitted place; "fetching" until that is known. */
export function useRangeStatus(): RangeStatus {
  const { position } = useGeolocation();
  const isFetching = useLocationFetching();
  const { data } = usePunchRestrictionQuery();
  if (isFetching || !data) return 'fetching';
  return isOutOfRange(data, position) ? 'outOfRange' : 'inRange';
}
