/** The messaging service through which people write to support. Every step may fail. */
export type SupportChat = {
  start: (settings: { channelKey: string }) => Promise<void>;
  signIn: (token: string) => Promise<void>;
  signOut: () => Promise<void>;
  /** Shows the conversation on top of the client. */
  open: () => Promise<void>;
};
