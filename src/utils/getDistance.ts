type Coordinates = { latitude: number; longitude: number };

const EARTH_RADIUS = 6_371_008.8;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** Metres along the surface of the earth. */
export function getDistance(from: Coordinates, to: Coordinates): number {
  const half = (start: number, end: number) => Math.sin(toRadians(end - start) / 2) ** 2;
  const chord =
    half(from.latitude, to.latitude) +
    Math.cos(toRadians(from.latitude)) *
      Math.cos(toRadians(to.latitude)) *
      half(from.longitude, to.longitude);
  return 2 * EARTH_RADIUS * Math.asin(Math.min(1, Math.sqrt(chord)));
}
