import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { IconCreator } from '@/design-system/images/IconCreator';
import { layoutPresets } from '@/design-system/layout/layoutPresets';
import { useTolmTokens } from '@/design-system/layout/tolmTokens';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  text?: string;
  onPress?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
  /** Also disables the button. */
  isLoading?: boolean;
  /** A drawing, as `IconCreator` takes it. */
  Icon?: string;
  iconSize?: number;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** For several buttons in a row. */
  isSmall?: boolean;
  testID?: string;
};

/** The filled button of the first generation and of picker sheets. */
export function CustomButton({
  text,
  onPress,
  onLongPress,
  disabled = false,
  isLoading = false,
  Icon,
  iconSize = 16,
  iconColor,
  style,
  textStyle,
  isSmall = false,
  testID,
}: Props) {
  const { locale } = useTranslation();
  const { theme } = useAppContext();
  const { TOLM_PRIMARY_BUTTON_BG, TOLM_PRIMARY_BUTTON_TEXT } = useTolmTokens();
  const textColor = StyleSheet.flatten(textStyle)?.color ?? TOLM_PRIMARY_BUTTON_TEXT;
  const line = locale === 'ar' ? styles.arabic : styles.latin;
  return (
    <Pressable
      role="button"
      aria-label={text}
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      onPress={onPress}
      onLongPress={onLongPress}
      testID={testID}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: TOLM_PRIMARY_BUTTON_BG },
        (disabled || pressed) && styles.faded,
        style,
      ]}
    >
      {Icon ? (
        <IconCreator
          Icon={Icon}
          size={iconSize}
          color={iconColor ?? TOLM_PRIMARY_BUTTON_TEXT}
          style={layoutPresets.right2}
        />
      ) : null}
      {isLoading ? (
        // As high as the text, so that nothing below the button moves.
        <ActivityIndicator size={line.lineHeight} color={textColor} />
      ) : (
        <CustomText
          text={text}
          style={[
            TextStyles(theme).textSemiBold16White,
            styles.text,
            textStyle,
            line,
            isSmall && { fontSize: locale === 'ar' ? 12 : 13 },
          ]}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    padding: 10,
    borderRadius: 8,
  },
  faded: { opacity: 0.6 },
  text: { flexShrink: 1, textAlign: 'center' },
  latin: { fontSize: 16, lineHeight: 22 },
  // Arabic letters reach further up and down at the same size.
  arabic: { fontSize: 13, lineHeight: 24 },
});
