import { getDistance } from '@/utils/getDistance';
import type { PunchLocation } from './PunchLocation';

/** Metres from a position to the centre of a location, whose coordinates may be strings. */
export const getDistanceTo = (
  { latitude, longitude }: PunchLocation,
  position: Parameters<typeof getDistance>[0],
): number => getDistance(position, { latitude: Number(latitude), longitude: Number(longitude) });
