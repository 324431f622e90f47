import { getIsHuawei } from '@/core/device/getIsHuawei';

/** A device with both Google's and Huawei's services counts as "android". */
export const getPunchPlatform = (): 'android' | 'huawei' => (getIsHuawei() ? 'huawei' : 'android');
