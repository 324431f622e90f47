/*
 * Passes the chosen theme on to `TokenProvider`, or the device's setting when the choice is
 * neither light nor dark.
 */
import type { PropsWithChildren } from 'react';
import { useColorScheme } from 'react-native';
import { useThemeControl } from './ThemeControlProvider';
import { TokenProvider } from './TokenProvider';

type Props = PropsWithChildren<{ company: string; locale: string }>;

export function ControlledTokenProvider({ company, locale, children }: Props) {
  const { currentTheme } = useThemeControl();
  const device = useColorScheme() === 'dark' ? 'dark' : 'light';
  // A choice like `system` has to be resolved here, because `loadTheme` has no such mode and would
  // use the default theme.
  const mode = currentTheme === 'dark' || currentTheme === 'light' ? currentTheme : device;
  return (
    <TokenProvider company={company} mode={mode} locale={locale}>
      {children}
    </TokenProvider>
  );
}
