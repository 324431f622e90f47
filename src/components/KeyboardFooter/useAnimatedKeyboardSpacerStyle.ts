import { useEffect } from 'react';
import { KeyboardEvents } from 'react-native-keyboard-controller';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

/** For an empty element at the end of scrolling content, so that the last input can leave the keyboard. */
export function useAnimatedKeyboardSpacerStyle() {
  const height = useSharedValue(0);

  useEffect(() => {
    const shown = KeyboardEvents.addListener('keyboardDidShow', (event) =>
      height.set(event.height),
    );
    const hidden = KeyboardEvents.addListener('keyboardDidHide', () => height.set(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [height]);

  return useAnimatedStyle(() => ({ paddingBottom: height.get() }));
}
