export type Lifecycle = {
  exit: () => void;
  hideBootSplash: () => Promise<void>;
  openStorePage: (address: string) => Promise<void>;
  /** Google's store alone; false when it can't ask. */
  requestStoreReview: () => Promise<boolean>;
  /** Hardware back (in a browser: Escape). The listener that answers true ends the event. */
  onBackPress: (listener: () => boolean) => () => void;
};
