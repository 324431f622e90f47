import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/**
 * The library moves a sheet above the keyboard only when one of its own inputs has the focus. This
 * view reports the focus of any input instead.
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
