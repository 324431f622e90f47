import type { WebFrameComponent } from './contract';
import { isWebAddress } from './isWebAddress';

/** Without the right to its own origin, so that a page of the client's own address gets no session. */
const RIGHTS = 'allow-scripts allow-forms allow-popups';

const isOfOthers = (url = '') => new URL(url, location.href).origin !== location.origin;

export const WebFrame: WebFrameComponent = (props) => {
  const { url, html, title, isForeign, onLoadEnd, onError } = props;
  if (!html && !isWebAddress(url)) return null;
  const hasOrigin = isForeign && !html && isOfOthers(url);
  return (
    <iframe
      title={title ?? 'Page'}
      {...(html ? { srcDoc: html } : { src: url })}
      sandbox={hasOrigin ? `${RIGHTS} allow-same-origin` : RIGHTS}
      referrerPolicy="no-referrer"
      style={{ flex: 1, border: 0, width: '100%', height: '100%' }}
      onLoad={onLoadEnd}
      onError={onError}
    />
  );
};
