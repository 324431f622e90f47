type UpdateSettings = {
  /** Seconds in the background before an ordinary update is installed. */
  minimumBackgroundSeconds: number;
  /** Somebody is in the middle of something that a restart would end: every update waits. */
  isInUse: () => boolean;
};

export type Updates = {
  /** Looks for newer code and installs it by the settings. Reports each step. */
  sync: (settings: UpdateSettings, onStatus: (status: string) => void) => Promise<void>;
  /** Names the newer code that runs in place of the installed client's own; null when none does. */
  getLabel: () => Promise<string | null>;
};
