type UpdateSettings = {
  /**
   * An optional update is installed when the client returns after at least this time in the
   * background.
   */
  minimumBackgroundSeconds: number;
  /**
   * Whether somebody is busy with something that a restart would interrupt; updates wait for its
   * end.
   */
  isInUse: () => boolean;
};

export type Updates = {
  /** Checks for an update and installs it according to the settings. Reports each step. */
  sync: (settings: UpdateSettings, onStatus: (status: string) => void) => Promise<void>;
  /**
   * Restarts the client if the server offers another build than the one that is running, but only
   * once for each. Returns whether it restarts. `prepare` runs before.
   */
  restartIfReplaced: (prepare: () => Promise<void>) => Promise<boolean>;
  /** Identifies the update that is running; null when the installed package runs its own code. */
  getLabel: () => Promise<string | null>;
};
