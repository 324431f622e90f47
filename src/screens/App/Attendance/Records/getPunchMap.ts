import type { AttendanceLog } from '@/data/attendance/AttendanceLog';
import { appColors } from '@/design-system/palette/appColors';

const MAPS = 'https://www.openstreetmap.org';
/** Degrees from the punch to each edge of the map. */
const AROUND = 0.0005;
const GRID = `${appColors.GRAY200} 1px, transparent 1px`;

const STYLE = `
  html, body { height: 100%; margin: 0 }
  body {
    display: flex; flex-direction: column; align-items: center; justify-content: center; gap: 8px;
    font: 13px sans-serif; color: ${appColors.GRAY600}; background: ${appColors.GRAY50};
    background-image: linear-gradient(${GRID}), linear-gradient(90deg, ${GRID});
    background-size: 24px 24px; background-position: center;
  }
  i { width: 16px; height: 16px; border: 6px solid ${appColors.Error500}; border-radius: 50% 50% 0; transform: rotate(45deg); background: #fff }
`;

/** A picture of the map service. If it loads, the service can be reached. */
export const MAPS_SIGN = `${MAPS}/favicon.ico?reachable`;

export type PunchMap = {
  /** The address of the map. */
  url: string;
  /** A drawing with the coordinates, for when the map service can't be reached. */
  html: string;
};

/** The map around a punch. Undefined without a valid position. */
export function getPunchMap(location: AttendanceLog['location']): PunchMap | undefined {
  const latitude = Number(location?.latitude);
  const longitude = Number(location?.longitude);
  if (!latitude || !longitude) return undefined;
  const box = [longitude - AROUND, latitude - AROUND, longitude + AROUND, latitude + AROUND];
  const query = new URLSearchParams({ bbox: box.join(), marker: `${latitude},${longitude}` });
  return {
    url: `${MAPS}/export/embed.html?${query}`,
    html: `<!doctype html><meta name="viewport" content="width=device-width"><style>${STYLE}</style>
    <body><i></i><span>${latitude.toFixed(5)}, ${longitude.toFixed(5)}</span></body>`,
  };
}
