import type { ColorValue, ViewProps } from 'react-native';
import { SvgDocument } from '@/platform/svgDocument';
import { appColors } from '../palette/appColors';

type Props = Omit<ViewProps, 'children'> & {
  /** One of `images`, `drawings` or the illustrations. */
  source: string;
  /** Side of a square picture. By default the picture has the size in `style`, or its own. */
  size?: number;
  /** Colour of a picture that uses `currentColor`. */
  color?: ColorValue;
};

const getOwnSize = (source: string) => {
  const [, width, height] = source.match(/width="(\d+)" height="(\d+)"/) ?? [];
  return { width: Number(width ?? 24), height: Number(height ?? 24) };
};

/** Shows a picture of the app. It keeps its proportions inside the size that `style` gives. */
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
