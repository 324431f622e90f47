import { BlurView } from 'expo-blur';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { keyboard } from '@/platform/keyboard';
import { BUTTON_GAP } from '../KeyboardFooter/FooterButtons';
import { SafeAreaKeyboardFooter } from '../KeyboardFooter/SafeAreaKeyboardFooter';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/**
 * Bottom padding of the scrolling content under this view: its last row can then be scrolled clear
 * of the buttons.
 */
export const STICKY_ROOM = 180;

/**
 * The main buttons of a screen, laid over the end of the scrolling content. While the keyboard is
 * open they stand below the content instead, so that they don't hide the focused field.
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
