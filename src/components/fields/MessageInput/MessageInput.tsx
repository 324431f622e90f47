import { StyleSheet, type TextStyle } from 'react-native';
import { Input, type InputProps } from '@/design-system/Input/Input';
import { useTypographyVariantStyles } from '@/design-system/Typography/useTypographyVariantStyles';
import { keyboard } from '@/platform/keyboard';

const LINES = 4;

type Props = Omit<InputProps, 'multiline' | 'inputStyle' | 'onSubmitEditing'> & {
  /** Called by the keyboard's send key. Without it, that key begins a new line. */
  onSend?: () => void;
};

/** The text input for a message, which grows with its text up to a few lines. */
export function MessageInput({ onSend, style, ...others }: Props) {
  const { bodyMedium } = useTypographyVariantStyles().themedStyles;
  const { lineHeight = 20 }: TextStyle = StyleSheet.flatten(bodyMedium) ?? {};
  return (
    <Input
      multiline
      {...(onSend && {
        returnKeyType: 'send',
        submitBehavior: 'submit',
        ...keyboard.sendByReturn(onSend),
      })}
      {...others}
      style={[styles.box, style]}
      inputStyle={[styles.text, { lineHeight, maxHeight: LINES * lineHeight }]}
    />
  );
}

const styles = StyleSheet.create({
  // Makes a single line as high as the buttons beside it.
  box: { paddingVertical: 7 },
  text: { alignSelf: 'center' },
});
