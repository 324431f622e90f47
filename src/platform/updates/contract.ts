export type UpdateSettings = {
  /** Seconds in the background before an ordinary update is installed. */
  minimumBackgroundSeconds: number;
};

export type Updates = {
  /** Looks for newer code and installs it by the settings. Reports each step. */
  sync: (settings: UpdateSettings, onStatus: (status: string) => void) => Promise<void>;
};
