import type { WebFrameComponent } from './contract';
import { isWebAddress } from './isWebAddress';

/** Without the right to its own origin, so that a page of the client's own address gets no session. */
const RIGHTS = 'allow-scripts allow-forms allow-popups';

export const WebFrame: WebFrameComponent = ({ url, html, title, onLoadEnd, onError }) => {
  if (!html && !isWebAddress(url)) return null;
  return (
    <iframe
      title={title ?? 'Page'}
      {...(html ? { srcDoc: html } : { src: url })}
      sandbox={RIGHTS}
      referrerPolicy="no-referrer"
      style={{ flex: 1, border: 0, width: '100%', height: '100%' }}
      onLoad={onLoadEnd}
      onError={onError}
    />
  );
};
