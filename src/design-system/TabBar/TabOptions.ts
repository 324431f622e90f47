import type { ReactNode } from 'react';

type IconState = { focused: boolean; color: string };

/** What a screen says about its tab. */
export type TabOptions = {
  labelText?: string;
  icon?: (state: IconState) => ReactNode;
  badge?: () => ReactNode;
  accessibilityLabel?: string;
  testID?: string;
};

export type TabRoute = { key: string; name: string };

export type TabPressEvent<Route> = {
  route: Route;
  defaultPrevented: boolean;
  preventDefault: () => void;
};
