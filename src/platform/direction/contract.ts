export type LayoutDirection = {
  /** Read once when the client loads; a change takes effect with `restart`. */
  readonly isRTL: boolean;
  /** Keeps the direction for the next start. */
  setRTL: (isRTL: boolean) => void;
  /** Starts the client's code anew. */
  restart: () => void;
};
