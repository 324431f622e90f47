import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgDocument } from '@/platform/svgDocument';
import { appColors } from '../palette/appColors';
import { normalize } from '../text/normalize';

type Props = {
  /** One of `drawings`, or any SVG document that uses `currentColor`. */
  Icon: string;
  color?: string;
  /** With "auto", the icon fills the box given by `style`. */
  size: number | 'auto';
  style?: StyleProp<ViewStyle>;
};

export function IconCreator({ Icon, color, size, style }: Props) {
  const side = size === 'auto' ? '100%' : normalize(size);
  return (
    <View style={style}>
      <SvgDocument xml={Icon} width={side} height={side} color={color || appColors.GRAY400} />
    </View>
  );
}
