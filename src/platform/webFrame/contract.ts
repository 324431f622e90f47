import type { ReactElement } from 'react';

/** Shows a page or a piece of HTML apart from the client: no access to its session or storage. */
type WebFrameProps = {
  /** Only http(s) addresses are opened. */
  url?: string;
  html?: string;
  title?: string;
  onLoadEnd?: () => void;
  onError?: () => void;
};

export type WebFrameComponent = (props: WebFrameProps) => ReactElement | null;
