import { direction } from '@/platform/direction';

/** Arabic is the only right-to-left language of the app. */
export const isLocaleIsAR = (): boolean => direction.isRTL;
