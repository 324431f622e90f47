/*
 * Switches between a small floating button and the full developer overlay, and records the console
 * for as long as it is mounted. The overlay is unmounted when closed, so whatever must survive
 * that is kept here.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { lazyView } from '@/core/loading/lazyView';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
import { appColors } from '@/design-system/palette/appColors';
import { captureConsole } from './consoleLines';

/**
 * The overlay's code is imported only when it is first rendered.
 */
const DeveloperOverlay = lazyView(() => import('./DeveloperOverlay'));

/** A small button over every screen: calls, console and environments. Not for production builds. */
export function DeveloperMenu() {
  const [isOpen, setIsOpen] = useState(false);
  // Kept outside the overlay, so that it opens again on the tab where it was closed.
  const [tab, setTab] = useState(0);
  // `captureConsole` returns its own undo function, which React runs as the cleanup on unmount.
  useEffect(captureConsole, []);
  if (isOpen) {
    return <DeveloperOverlay tab={tab} setTab={setTab} close={() => setIsOpen(false)} />;
  }
  return (
    <Pressable
      role="button"
      aria-label="Developer menu"
      onPress={() => setIsOpen(true)}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 1000,
    start: 5,
    bottom: SCREEN_HEIGHT * 0.3,
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: appColors.GRAY500,
    opacity: 0.5,
  },
});
