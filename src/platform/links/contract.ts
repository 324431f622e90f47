export type Links = {
  /** The link that launched the client, never the page's own address. */
  getInitialLink: () => Promise<string | null>;
  /** Links that arrive while the client runs. Answers the function that ends the subscription. */
  subscribe: (listener: (link: string) => void) => () => void;
  /** Opens an address outside the client (browser, mail, phone). False when nothing could open it. */
  open: (address: string) => Promise<boolean>;
  /** The inbox of the person's mail application. False when there is none. */
  openMailbox: () => Promise<boolean>;
  /** The client's page in the system settings. */
  openSettings: () => Promise<void>;
  /** The system's location settings. */
  openLocationSettings: () => Promise<void>;
};
