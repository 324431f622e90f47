export type Lifecycle = {
  exit: () => void;
  hideBootSplash: () => Promise<void>;
  openStorePage: (address: string) => Promise<void>;
  /** Works only with Google's store. False when the prompt can't be shown. */
  requestStoreReview: () => Promise<boolean>;
  /** Hardware back (in a browser: Escape). The listener that answers true ends the event. */
  onBackPress: (listener: () => boolean) => () => void;
};
