/*
 * Holds the chosen theme in state and shares it, with its setter, through a context. The choice is
 * kept only in memory; `onThemeChange` lets the owner store it.
 */
import { createContext, type PropsWithChildren, use, useState } from 'react';

/** `currentTheme` is "light" or "dark"; any other value follows the device's setting. */
export type ThemeControl = { currentTheme: string; setTheme: (theme: string) => void };

export type ThemeControlProps = PropsWithChildren<{
  initialTheme?: string;
  onThemeChange?: (theme: string) => void;
}>;

const ThemeControlContext = createContext<ThemeControl | null>(null);

export function ThemeControlProvider({
  initialTheme = 'system',
  onThemeChange,
  children,
}: ThemeControlProps) {
  // `initialTheme` counts only at the first render; changing the prop later has no effect.
  const [currentTheme, setCurrentTheme] = useState(initialTheme);
  const setTheme = (theme: string) => {
    setCurrentTheme(theme);
    // Called on each `setTheme`, even with an unchanged value, but not for the initial theme.
    onThemeChange?.(theme);
  };
  return <ThemeControlContext value={{ currentTheme, setTheme }}>{children}</ThemeControlContext>;
}

export function useThemeControl(): ThemeControl {
  const control = use(ThemeControlContext);
  if (!control) throw new Error('useThemeControl must be used within ThemeConfigProvider');
  return control;
}
