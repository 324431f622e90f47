import { browserStorage } from '../shared/browserStorage.web';
import type { LayoutDirection } from './contract';

/** Also read by public/index.html, which sets the document's direction before the first paint. */
const DIRECTION = 'direction';

export const direction: LayoutDirection = {
  isRTL: browserStorage.getItem(DIRECTION) === 'rtl',
  setRTL: (isRTL) => browserStorage.setItem(DIRECTION, isRTL ? 'rtl' : 'ltr'),
  restart: () => location.reload(),
};
