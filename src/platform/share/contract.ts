export type Share = {
  /** Offers a text or an address to other apps; copies it where there is no share sheet. */
  share: (content: {
    title?: string;
    text?: string;
    url?: string;
  }) => Promise<'shared' | 'copied' | 'cancelled'>;
  copy: (text: string) => Promise<void>;
};
