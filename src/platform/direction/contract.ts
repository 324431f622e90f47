export type LayoutDirection = {
  /** Read once when the client loads; a change takes effect with `restart`. */
  readonly isRTL: boolean;
  /** Stores the direction for the next start. */
  setRTL: (isRTL: boolean) => void;
  /** Reloads the client's code. */
  restart: () => void;
};
