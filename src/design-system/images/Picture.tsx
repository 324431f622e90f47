import type { ColorValue, ViewProps } from 'react-native';
import { SvgDocument } from '@/platform/svgDocument';
import { appColors } from '../palette/appColors';

type Props = Omit<ViewProps, 'children'> & {
  /** One of `images`, `drawings` or the illustrations. */
  source: string;
  /** Side of a square picture; without it, or a size in `style`, the picture's own size. */
  size?: number;
  /** Of pictures that are drawn in one colour. */
  color?: ColorValue;
};

const getOwnSize = (source: string) => {
  const [, width, height] = source.match(/width="(\d+)" height="(\d+)"/) ?? [];
  return { width: Number(width ?? 24), height: Number(height ?? 24) };
};

/** Draws any picture of the app; it keeps its proportions inside the size that `style` gives. */
export function Picture({ source, size, color = appColors.GRAY700, style, ...others }: Props) {
  const own = getOwnSize(source);
  return (
    <SvgDocument
      xml={source}
      width={size ?? own.width}
      height={size ?? 'auto'}
      color={color}
      style={[{ aspectRatio: own.width / own.height }, style]}
      {...others}
    />
  );
}
