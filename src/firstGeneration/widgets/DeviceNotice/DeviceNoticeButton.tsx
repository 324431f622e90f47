/*
 * Maps a named look to a pair of styles, one for the button and one for its text, and passes the
 * rest on to `CustomButton`.
 */
import { StyleSheet } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { appColors } from '@/design-system/palette/appColors';

type Props = {
  text: string;
  /**
   * The names are the keys of `LOOKS`, so a new entry there is allowed here at once.
   */
  look?: keyof typeof LOOKS;
  isBusy?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/**
 * Must stay above `LOOKS`, which reads these styles while the module loads.
 */
const styles = StyleSheet.create({
  black: { backgroundColor: appColors.BLACK },
  red: { backgroundColor: appColors.RED_DEFAULT },
  white: {
    borderWidth: 1,
    borderColor: appColors.GrayModern400,
    backgroundColor: appColors.WHITE,
  },
  onColor: { color: appColors.WHITE },
  onWhite: { color: appColors.BLACK },
});

/**
 * The button's style comes first and the text's second, as the component unpacks them by position.
 */
const LOOKS = {
  black: [styles.black, styles.onColor],
  red: [styles.red, styles.onColor],
  white: [styles.white, styles.onWhite],
} as const;

export function DeviceNoticeButton({ text, look = 'black', isBusy, disabled, onPress }: Props) {
  const [style, textStyle] = LOOKS[look];
  return (
    <CustomButton
      text={text}
      isLoading={isBusy}
      disabled={disabled}
      onPress={onPress}
      style={style}
      textStyle={textStyle}
    />
  );
}
