import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { textAlign } from '@/platform/direction/textAlign';
import { appColors } from '../palette/appColors';

type Props = Omit<TextProps, 'children'> & {
  text?: unknown;
  style?: StyleProp<TextStyle>;
};

const BASE: TextStyle = { color: appColors.DARK_GRAY, fontSize: 14, textAlign: textAlign.start };

/** Text drawn with a style of `TextStyles`. */
export function CustomText({ text, style, ...others }: Props) {
  return (
    <Text allowFontScaling={false} maxFontSizeMultiplier={1.2} style={[BASE, style]} {...others}>
      {text === null || text === undefined ? '' : String(text)}
    </Text>
  );
}
