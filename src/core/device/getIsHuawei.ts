import { device } from '@/platform/device';

/**
 * Whether the device has Huawei's or Google's services for push messages, the app store and
 * sign-in.
 */
export const checkHMS = (): boolean => device.getFacts().hasHuaweiServices;
export const checkGMS = (): boolean => device.getFacts().hasGoogleServices;

/** Whether the device only has Huawei's services. When it has both, Google's are used. */
export const getIsHuawei = (): boolean => checkHMS() && !checkGMS();
