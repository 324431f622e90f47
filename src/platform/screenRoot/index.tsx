/*
 * Wraps the client in the keyboard provider and the root view without which gesture handlers don't
 * work.
 */
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import type { ScreenRootComponent } from './contract';

/**
 * Lets the root fill the height its parent offers.
 */
const styles = StyleSheet.create({ root: { flex: 1 } });

export const ScreenRoot: ScreenRootComponent = ({ children }) => (
  <KeyboardProvider>
    <GestureHandlerRootView style={styles.root}>{children}</GestureHandlerRootView>
  </KeyboardProvider>
);
