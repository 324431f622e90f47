import type { ReactNode } from 'react';

export type TopTabItem = {
  key: number;
  /** A translation key, or a text that is shown as it is. */
  title: string;
};

export type TopTabPage = TopTabItem & {
  /** What its page holds. */
  component: ReactNode;
};

/** Where a tab stands in the bar, counted from the left in both directions. */
export type TabMeasure = { x: number; width: number };

/** The line and the pages move together. */
export const SLIDE_MS = 250;
