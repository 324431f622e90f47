/*
 * Wraps a line of text in a Pressable with the link role and a press area enlarged by HIT_SLOP.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { HIT_SLOP } from '@/design-system/utils/constants';
import { Pressable } from '@/platform/pressable';
import { signInStyles } from './signInStyles';

/**
 * The style goes to the text, not to the Pressable, and comes last, so callers can override the
 * top margin of forgetPass.
 */
type Props = { text: string; onPress: () => void; style?: StyleProp<TextStyle> };

/** A link to another screen or way to sign in. */
export function TextLink({ text, onPress, style }: Props) {
  const { forgetPass } = signInStyles(useAppContext().theme);
  return (
    <Pressable accessibilityRole="link" hitSlop={HIT_SLOP} onPress={onPress} style={styles.link}>
      <CustomText text={text} style={[forgetPass, style]} />
    </Pressable>
  );
}

/**
 * Without this, a column would stretch the link, and the empty space beside the text would react
 * to presses too.
 */
const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });
