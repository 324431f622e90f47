type UpdateSettings = {
  /** Seconds in the background before an ordinary update is installed. */
  minimumBackgroundSeconds: number;
};

export type Updates = {
  /** Looks for newer code and installs it by the settings. Reports each step. */
  sync: (settings: UpdateSettings, onStatus: (status: string) => void) => Promise<void>;
  /** Names the newer code that runs in place of the installed client's own; null when none does. */
  getLabel: () => Promise<string | null>;
};
