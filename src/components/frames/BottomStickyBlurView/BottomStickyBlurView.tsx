import { BlurView } from 'expo-blur';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { keyboard } from '@/platform/keyboard';
import { BUTTON_GAP } from '../KeyboardFooter/FooterButtons';
import { SafeAreaKeyboardFooter } from '../KeyboardFooter/SafeAreaKeyboardFooter';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** What scrolls below the view ends with this much room, so that its last row can be seen. */
export const STICKY_ROOM = 180;

/**
 * The main buttons of a screen, over the end of what scrolls below them. While somebody types they
 * stand under it: no field may hide behind them.
 */
export function BottomStickyBlurView({ children, style }: Props) {
  const isTyping = keyboard.useIsOpen();
  const [height, setHeight] = useState(0);
  return (
    <View
      onLayout={({ nativeEvent }) => {
        if (!isTyping) setHeight(nativeEvent.layout.height);
      }}
      style={!isTyping && { marginTop: -height }}
    >
      <BlurView intensity={80} tint="light" style={StyleSheet.absoluteFill} />
      <View style={styles.cover} />
      <SafeAreaKeyboardFooter containerStyle={[styles.content, style]}>
        {children}
      </SafeAreaKeyboardFooter>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: appColors.SYS_PAGE_BG },
  content: { paddingTop: 12, gap: BUTTON_GAP },
});
