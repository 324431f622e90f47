import type { ReactElement } from 'react';

/** Shows a web page or HTML without access to the client's session and storage. */
type WebFrameProps = {
  /** Only http(s) addresses are opened. */
  url?: string;
  html?: string;
  title?: string;
  /**
   * The page is external and needs its own origin. Pages from the client's own address never get
   * one.
   */
  isForeign?: boolean;
  onLoadEnd?: () => void;
  onError?: () => void;
};

export type WebFrameComponent = (props: WebFrameProps) => ReactElement | null;
