import { device } from '@/platform/device';

/** Huawei's services alone: with Google's beside them, Google's are used. */
export function getIsHuawei(): boolean {
  const { hasHuaweiServices, hasGoogleServices } = device.getFacts();
  return hasHuaweiServices && !hasGoogleServices;
}
