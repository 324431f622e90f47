export type LauncherIcon = {
  /** Name of the active icon, or null when it can't be read. */
  getActive: () => Promise<string | null>;
  change: (name: string) => Promise<void>;
};
