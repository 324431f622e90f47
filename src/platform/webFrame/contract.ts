import type { ReactElement } from 'react';

/** Shows a page or a piece of HTML apart from the client: no access to its session or storage. */
type WebFrameProps = {
  /** Only http(s) addresses are opened. */
  url?: string;
  html?: string;
  title?: string;
  /** A page of others that needs an origin of its own. One of the client's never gets it. */
  isForeign?: boolean;
  onLoadEnd?: () => void;
  onError?: () => void;
};

export type WebFrameComponent = (props: WebFrameProps) => ReactElement | null;
