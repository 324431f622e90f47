import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/**
 * The sheet makes room for the keyboard only when it knows which input has the focus. Its library
 * has inputs of its own for that; here any input will do.
 */
export function KeyboardArea({
  style,
  children,
}: {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  const { animatedKeyboardState } = useBottomSheetInternal();
  const setTarget = (target: unknown) =>
    animatedKeyboardState.set((state) => ({ ...state, target: target as number | undefined }));
  return (
    <View
      style={style}
      onFocus={({ nativeEvent }) => setTarget(nativeEvent.target)}
      onBlur={() => setTarget(undefined)}
    >
      {children}
    </View>
  );
}
