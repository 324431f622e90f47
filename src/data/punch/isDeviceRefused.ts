import { useDeviceBindingStore } from '@/core/device/useDeviceBindingStore';
import type { PunchRestriction } from './PunchRestriction';

/**
 * Whether this device may not punch. In that case, also opens the sheet that explains why and what
 * to do.
 */
export function isDeviceRefused(restriction: PunchRestriction | undefined): boolean {
  if (!restriction?.blocked_by_device_binding_policy) return false;
  useDeviceBindingStore.getState().setDeviceBindingSheet({
    show: true,
    blockScope: 'blockPunches',
    blockType: restriction.block_type,
  });
  return true;
}
