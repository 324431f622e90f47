/*
 * Describes routes, tab options and press events for the tab bar, its items and the overflow list.
 * `TabBarImpl` spreads the options into the props of each item.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export type TabRoute = { key: string; name: string };

type LabelState = {
  focused: boolean;
  color: string;
  style?: StyleProp<TextStyle>;
  labelText: string;
  allowFontScaling?: boolean;
  route: TabRoute;
};
type IconState = { focused: boolean; color: string; size: number; route: TabRoute };

/** The options of a screen that concern its tab. */
export type TabOptions = {
  labelText?: string;
  /** Renders the label instead of the default one. */
  label?: (state: LabelState) => ReactNode;
  /**
   * The overflow list calls this too, with its own colors and with `focused` taken from the
   * current index.
   */
  icon?: (state: IconState) => ReactNode;
  badge?: (state: { route: TabRoute }) => ReactNode;
  labelStyle?: StyleProp<TextStyle>;
  labelAllowFontScaling?: boolean;
  accessible?: boolean;
  accessibilityLabel?: string;
  testID?: string;
};

export type TabPressEvent<Route> = {
  route: Route;
  defaultPrevented: boolean;
  preventDefault: () => void;
};
