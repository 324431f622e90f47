import type { BlockScope, BlockType } from '@/core/device/useDeviceBindingStore';
import type { TranslationKey } from '@/i18n/i18n';

export type BlockButton = {
  text: TranslationKey;
  look: 'black' | 'red' | 'white';
  action: 'request' | 'leave' | 'hide';
};

const REQUEST: BlockButton = {
  text: 'mobile.attendance_blocked.cta-request',
  look: 'red',
  action: 'request',
};

/**
 * The buttons of the sheet about a blocked device, top to bottom. When the whole app is blocked,
 * the sheet can't be closed: the employee can only sign out.
 */
export function getBlockButtons(
  scope: BlockScope | null,
  type: BlockType | null,
  canAsk: boolean,
): BlockButton[] {
  const look = canAsk ? 'white' : 'black';
  const first = canAsk && scope ? [REQUEST] : [];
  if (scope === 'blockAppUsage') {
    return [...first, { text: 'mobile.request_change.cta-signout', look, action: 'leave' }];
  }
  const isKnown = scope === 'blockPunches' && type !== null;
  const text = isKnown ? 'mobile.request_change.submitted-cta' : 'cta.okay_';
  return [...first, { text, look: scope ? look : 'black', action: 'hide' }];
}
