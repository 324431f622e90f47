export type Links = {
  /** The link that launched the client, never the page's own address. */
  getInitialLink: () => Promise<string | null>;
  /**
   * Reports links that arrive while the client runs. Returns the function that ends the
   * subscription.
   */
  subscribe: (listener: (link: string) => void) => () => void;
  /** Opens an address outside the client (browser, mail, phone). False when nothing could open it. */
  open: (address: string) => Promise<boolean>;
  /** Opens the inbox of the mail app. False when there is none. */
  openMailbox: () => Promise<boolean>;
  /** Opens the client's page in the system settings. */
  openSettings: () => Promise<void>;
  /** Opens the system's location settings. */
  openLocationSettings: () => Promise<void>;
};
