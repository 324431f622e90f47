import { getIsHuawei } from '@/core/device/getIsHuawei';

/** A device with both kinds of services counts as an ordinary one. */
export const getPunchPlatform = (): 'android' | 'huawei' => (getIsHuawei() ? 'huawei' : 'android');
