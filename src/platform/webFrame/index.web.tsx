import type { WebFrameComponent } from './contract';
import { isWebAddress } from './isWebAddress';

/**
 * `allow-same-origin` is missing, so that a page from the client's own address can't read the
 * session.
 */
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
