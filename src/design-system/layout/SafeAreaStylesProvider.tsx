/*
 * Builds one set of styles from the current insets and shares it through context, so components
 * don't compute their own. Outside the provider they get the styles for zero insets, which still
 * have a bottom of 16.
 */
import { createContext, type ReactNode, use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createSafeAreaStyles, type SafeAreaStyles } from './createSafeAreaStyles';

const SafeAreaStylesContext = createContext<SafeAreaStyles>(
  createSafeAreaStyles({ top: 0, bottom: 0 }),
);

/** Mounted once, directly inside the `SafeAreaProvider`. */
export function SafeAreaStylesProvider({ children }: { children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  const styles = createSafeAreaStyles({ top, bottom });
  return <SafeAreaStylesContext value={styles}>{children}</SafeAreaStylesContext>;
}

export const useSafeAreaStyles = (): SafeAreaStyles => use(SafeAreaStylesContext);
