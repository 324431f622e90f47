type Coordinates = { latitude: number; longitude: number };

/**
 * The WGS-84 ellipsoid, in metres. Distances on a sphere would be wrong by up to half a percent.
 */
const EQUATOR_RADIUS = 6_378_137;
const FLATTENING = 1 / 298.257223563;
const POLE_RADIUS = EQUATOR_RADIUS * (1 - FLATTENING);

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/**
 * Metres along the surface of the earth, exact to the millimetre (Vincenty's inverse formula).
 * Between opposite sides of the earth the iteration may not converge; its last value is accurate
 * enough.
 */
export function getDistance(from: Coordinates, to: Coordinates): number {
  const difference = toRadians(to.longitude - from.longitude);
  const fromReduced = Math.atan((1 - FLATTENING) * Math.tan(toRadians(from.latitude)));
  const toReduced = Math.atan((1 - FLATTENING) * Math.tan(toRadians(to.latitude)));
  const [sinFrom, cosFrom] = [Math.sin(fromReduced), Math.cos(fromReduced)];
  const [sinTo, cosTo] = [Math.sin(toReduced), Math.cos(toReduced)];

  let lambda = difference;
  let distance = 0;
  for (let round = 0; round < 100; round += 1) {
    const [sinLambda, cosLambda] = [Math.sin(lambda), Math.cos(lambda)];
    const sinSigma = Math.hypot(cosTo * sinLambda, cosFrom * sinTo - sinFrom * cosTo * cosLambda);
    if (sinSigma === 0) return 0;
    const cosSigma = sinFrom * sinTo + cosFrom * cosTo * cosLambda;
    const sigma = Math.atan2(sinSigma, cosSigma);
    const sinAlpha = (cosFrom * cosTo * sinLambda) / sinSigma;
    const cosAlphaSquared = 1 - sinAlpha ** 2;
    // Avoids a division by zero for two places on the equator.
    const cosMiddle = cosAlphaSquared ? cosSigma - (2 * sinFrom * sinTo) / cosAlphaSquared : 0;
    const middle = 2 * cosMiddle ** 2 - 1;

    const u = cosAlphaSquared * ((EQUATOR_RADIUS / POLE_RADIUS) ** 2 - 1);
    const a = 1 + (u / 16384) * (4096 + u * (-768 + u * (320 - 175 * u)));
    const b = (u / 1024) * (256 + u * (-128 + u * (74 - 47 * u)));
    const correction =
      b *
      sinSigma *
      (cosMiddle +
        (b / 4) *
          (cosSigma * middle -
            (b / 6) * cosMiddle * (4 * sinSigma ** 2 - 3) * (4 * cosMiddle ** 2 - 3)));
    distance = POLE_RADIUS * a * (sigma - correction);

    const c = (FLATTENING / 16) * cosAlphaSquared * (4 + FLATTENING * (4 - 3 * cosAlphaSquared));
    const next =
      difference +
      (1 - c) *
        FLATTENING *
        sinAlpha *
        (sigma + c * sinSigma * (cosMiddle + c * cosSigma * middle));
    if (Math.abs(next - lambda) < 1e-12) break;
    lambda = next;
  }
  return distance;
}
