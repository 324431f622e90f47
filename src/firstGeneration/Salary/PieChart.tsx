/*
 * Draws the slices from `getPieSlices` as SVG shapes. Their coordinates lie in a square of twice
 * `RADIUS`, which the view box scales to a fifth of the screen's height.
 */
import { Circle, Path, Svg } from 'react-native-svg';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
import { appColors } from '@/design-system/palette/appColors';
import { getPieSlices, type PieEntry, RADIUS } from './getPieSlices';

const PIE_CHART_HEIGHT = SCREEN_HEIGHT * 0.2;
const SIZE = 2 * RADIUS;

export function PieChart({ data }: { data: readonly PieEntry[] }) {
  const slices = getPieSlices(data);
  // A lone slice is drawn as a circle, because SVG skips an arc that ends where it starts.
  const [only] = slices;
  return (
    <Svg
      width={PIE_CHART_HEIGHT}
      height={PIE_CHART_HEIGHT}
      viewBox={`0 0 ${SIZE} ${SIZE}`}
      style={{ alignSelf: 'center', marginVertical: 16 }}
    >
      {slices.length === 1 ? (
        <Circle cx={RADIUS} cy={RADIUS} r={RADIUS} fill={only?.color} />
      ) : (
        slices.map(({ name, path, color }) => (
          <Path key={name + path} d={path} fill={color} stroke={appColors.WHITE} strokeWidth={1} />
        ))
      )}
    </Svg>
  );
}
