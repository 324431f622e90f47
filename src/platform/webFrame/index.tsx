import { WebView } from 'react-native-webview';
import type { WebFrameComponent } from './contract';
import { isWebAddress } from './isWebAddress';

export const WebFrame: WebFrameComponent = ({ url = '', html, onLoadEnd, onError }) => {
  if (!html && !isWebAddress(url)) return null;
  return (
    <WebView
      source={html ? { html } : { uri: url }}
      // Addresses that aren't listed here would open outside of the client.
      originWhitelist={['https://*', 'http://*', 'about:*']}
      incognito
      setSupportMultipleWindows={false}
      onLoadEnd={onLoadEnd}
      onError={onError}
    />
  );
};
