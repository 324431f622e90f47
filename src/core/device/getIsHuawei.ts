import { device } from '@/platform/device';

/** Whether the device has Huawei's, or Google's, services for push messages, stores and sign-in. */
export const checkHMS = (): boolean => device.getFacts().hasHuaweiServices;
export const checkGMS = (): boolean => device.getFacts().hasGoogleServices;

/** Huawei's services alone: with Google's beside them, Google's are used. */
export const getIsHuawei = (): boolean => checkHMS() && !checkGMS();
