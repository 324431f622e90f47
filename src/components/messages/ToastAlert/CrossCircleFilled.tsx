import { Path, Svg, type SvgProps } from 'react-native-svg';

type Props = SvgProps & { size?: number; color?: string };

const HALF_BAR = Math.SQRT1_2 / 2;
/** A quarter turn from one end of a bar to the next, in steps of the diagonal. */
const cross = () => {
  const r = 1.5;
  const h = HALF_BAR;
  const at = (x: number, y: number) => `${5.5 + x} ${6 + y}`;
  return [
    `M${at(0, -2 * h)}`,
    `L${at(r - h, -r - h)}`,
    `A.5.5 0 0 1 ${at(r + h, -r + h)}`,
    `L${at(2 * h, 0)}`,
    `L${at(r + h, r - h)}`,
    `A.5.5 0 0 1 ${at(r - h, r + h)}`,
    `L${at(0, 2 * h)}`,
    `L${at(-r + h, r + h)}`,
    `A.5.5 0 0 1 ${at(-r - h, r - h)}`,
    `L${at(-2 * h, 0)}`,
    `L${at(-r - h, -r + h)}`,
    `A.5.5 0 0 1 ${at(-r + h, -r - h)}`,
    'Z',
  ].join('');
};

const DRAWING = `M5.5.5a5.5 5.5 0 1 0 0 11a5.5 5.5 0 0 0 0-11Z${cross()}`;

/** A filled circle with a cross cut out of it. */
export function CrossCircleFilled({ size = 12, color = '#fff', ...others }: Props) {
  return (
    <Svg width={size} height={size} viewBox="0 0 11 12" fill="none" {...others}>
      <Path fillRule="evenodd" clipRule="evenodd" d={DRAWING} fill={color} />
    </Svg>
  );
}
