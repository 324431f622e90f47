import { browserStorage } from '../shared/browserStorage.web';
import type { LayoutDirection } from './contract';

/** Read by public/index.html too, which turns the document before the first draw. */
const DIRECTION = 'direction';

export const direction: LayoutDirection = {
  isRTL: browserStorage.getItem(DIRECTION) === 'rtl',
  setRTL: (isRTL) => browserStorage.setItem(DIRECTION, isRTL ? 'rtl' : 'ltr'),
  restart: () => location.reload(),
};
