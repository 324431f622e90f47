export type Lifecycle = {
  exit: () => void;
  hideBootSplash: () => Promise<void>;
  openStorePage: (address: string) => Promise<void>;
  requestStoreReview: () => Promise<void>;
  /** Hardware back (in a browser: Escape). The listener that answers true ends the event. */
  onBackPress: (listener: () => boolean) => () => void;
};
