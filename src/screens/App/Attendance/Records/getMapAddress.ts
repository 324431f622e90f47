import type { AttendanceLog } from '@/data/attendance/AttendanceLog';

/** Degrees around the place. */
const SPAN = 0.002;

/** A page with a map around a punch; none without a position that can be read. */
export function getMapAddress(location: AttendanceLog['location']): string | undefined {
  const latitude = Number(location?.latitude);
  const longitude = Number(location?.longitude);
  if (!latitude || !longitude) return undefined;
  const box = [longitude - SPAN, latitude - SPAN, longitude + SPAN, latitude + SPAN];
  const query = new URLSearchParams({ bbox: box.join(), marker: `${latitude},${longitude}` });
  return `https://www.openstreetmap.org/export/embed.html?${query}`;
}
