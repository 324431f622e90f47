import { device } from '@/platform/device';

/** A device with both kinds of services counts as an ordinary one. */
export function getPunchPlatform(): 'android' | 'huawei' {
  const { hasGoogleServices, hasHuaweiServices } = device.getFacts();
  return hasHuaweiServices && !hasGoogleServices ? 'huawei' : 'android';
}
