import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useAppRestoredFromBackground } from '@/core/appState/appStateRestore';

/** Whether home is the open screen and the client is in the foreground. */
export function useIsTrackerActive(): boolean {
  const isFocused = useIsFocused();
  const [isInForeground, setIsInForeground] = useState(true);
  useAppRestoredFromBackground(
    () => setIsInForeground(true),
    () => setIsInForeground(false),
  );
  return isFocused && isInForeground;
}
