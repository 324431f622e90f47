import type { ReactNode } from 'react';

export type TopTabItem = {
  key: number;
  /** A translation key, or a text that is shown as it is. */
  title: string;
};

export type TopTabPage = TopTabItem & {
  /** The content of the tab's page. */
  component: ReactNode;
};

/** Position and width of a tab in the bar. `x` is measured from the left in right-to-left too. */
export type TabMeasure = { x: number; width: number };

/** Milliseconds, for the line below the tabs and for the pages, which move together. */
export const SLIDE_MS = 250;
