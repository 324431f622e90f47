/*
 * Draws a named symbol as a character of text, so that it needs no image or icon font.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';

const GLYPHS = {
  search: '🔍',
  close: '✕',
  time: '🕒',
  arrowDown: '▼',
  arrowUp: '▲',
  copy: '📋',
  delete: '\u{1F5D1}\uFE0F',
  wifi: '📶',
} as const;

type Props = {
  /**
   * `string & {}` accepts any string while editors still suggest the known names. An unknown name
   * is drawn as a bullet.
   */
  name: keyof typeof GLYPHS | (string & {});
  size?: number;
  color?: string;
  /**
   * Applied last, so it wins over `size` and `color`.
   */
  style?: StyleProp<TextStyle>;
};

/** An icon from the system's font, which is there before the client's fonts have loaded. */
export const SimpleIcon = ({ name, size = 16, color = appColors.GRAY500, style }: Props) => (
  <Typography
    variant={null}
    appearance={null}
    aria-hidden
    style={[styles.glyph, { fontSize: size, color }, style]}
  >
    {GLYPHS[name as keyof typeof GLYPHS] ?? '•'}
  </Typography>
);

const styles = StyleSheet.create({ glyph: { marginHorizontal: 2 } });
