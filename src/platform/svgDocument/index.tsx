import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { SvgDocumentProps } from './contract';

export function SvgDocument({ xml, width, height, color, style, ...others }: SvgDocumentProps) {
  return (
    <View style={[{ width, height }, style]} {...others}>
      <SvgXml xml={xml} width="100%" height="100%" color={color} />
    </View>
  );
}
