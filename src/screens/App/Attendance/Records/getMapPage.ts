import type { AttendanceLog } from '@/data/attendance/AttendanceLog';
import { appColors } from '@/design-system/palette/appColors';

const MAPS = 'https://www.openstreetmap.org';
/** Degrees from the place to each edge. */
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
  iframe { position: fixed; inset: 0; width: 100%; height: 100%; border: 0 }
`;

/**
 * A page with a map around a punch; none without a position that can be read. Its own grid, pin and
 * coordinates stay where the maps can't be reached: a frame doesn't tell, so a picture has to.
 */
export function getMapPage(location: AttendanceLog['location']): string | undefined {
  const latitude = Number(location?.latitude);
  const longitude = Number(location?.longitude);
  if (!latitude || !longitude) return undefined;
  const box = [longitude - AROUND, latitude - AROUND, longitude + AROUND, latitude + AROUND];
  const query = new URLSearchParams({ bbox: box.join(), marker: `${latitude},${longitude}` });
  return `<!doctype html><meta name="viewport" content="width=device-width"><style>${STYLE}</style>
    <body><i></i><span>${latitude.toFixed(5)}, ${longitude.toFixed(5)}</span><script>
      const sign = new Image();
      sign.onload = () => {
        const map = document.createElement('iframe');
        map.src = '${MAPS}/export/embed.html?${query}';
        document.body.append(map);
      };
      sign.src = '${MAPS}/favicon.ico';
    </script></body>`;
}
