import { LinearGradient as GradientLayer } from 'expo-linear-gradient';
import { StyleSheet, View, type ViewProps } from 'react-native';

type Point = { x: number; y: number };
type Colors = readonly [string, string, ...string[]];

type Props = ViewProps & {
  colors: Colors;
  /** Points as fractions of the view's width and height. */
  start?: Point;
  end?: Point;
  locations?: readonly [number, number, ...number[]];
  /** Uses `angle` instead of `start` and `end`. */
  useAngle?: boolean;
  /** In degrees: 0 is upwards, 90 to the right. */
  angle?: number;
  angleCenter?: Point;
};

const MIDDLE: Point = { x: 0.5, y: 0.5 };

/** The start and end points of a gradient that crosses the whole view at this angle. */
export function getGradientPoints(angle: number, center: Point = MIDDLE) {
  const radians = (angle * Math.PI) / 180;
  const x = Math.sin(radians);
  const y = -Math.cos(radians);
  const half = (Math.abs(x) + Math.abs(y)) / 2;
  return {
    start: { x: center.x - x * half, y: center.y - y * half },
    end: { x: center.x + x * half, y: center.y + y * half },
  };
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });

export function LinearGradient({
  colors,
  start,
  end,
  locations,
  useAngle,
  angle = 0,
  angleCenter,
  style,
  children,
  ...others
}: Props) {
  const points = useAngle ? getGradientPoints(angle, angleCenter) : { start, end };
  return (
    <View style={[styles.box, style]} {...others}>
      <GradientLayer
        colors={colors}
        locations={locations}
        start={points.start}
        end={points.end}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </View>
  );
}
