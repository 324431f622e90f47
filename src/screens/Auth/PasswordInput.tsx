/*
 * Wraps the text input and lays an eye button over its end edge. One local flag decides whether
 * the text is masked, and the button flips it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Input, type InputProps } from '@/design-system/Input/Input';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';

/** Width and height of the touch area of the eye button, which lies inside the input. */
const EYE = 44;

/**
 * The text ends 44 - 12 = 32 points before its usual edge, so that a long password does not run
 * under the button.
 */
const styles = StyleSheet.create({
  text: { marginEnd: EYE - 12 },
  eye: {
    position: 'absolute',
    end: 0,
    top: 0,
    bottom: 0,
    width: EYE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/** A password input with a button that shows the text. */
export function PasswordInput(props: InputProps) {
  const { t } = useTranslation();
  const [isVisible, setIsVisible] = useState(false);
  // The order of the props matters: those before the spread are defaults that a caller can
  // replace, such as `autoComplete` for a new password, while those after it are fixed here.
  return (
    <View>
      <Input
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="current-password"
        {...props}
        allowClear={false}
        secureTextEntry={!isVisible}
        inputStyle={styles.text}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t(
          isVisible ? 'screen_reader.hide_password' : 'screen_reader.show_password',
        )}
        onPress={() => setIsVisible(!isVisible)}
        style={styles.eye}
      >
        <Icon
          icon={isVisible ? IconEnum.Eye : IconEnum.EyeSlash}
          size={5}
          appearance="placeholder"
        />
      </Pressable>
    </View>
  );
}
