import { direction } from '@/platform/direction';

/** The layout runs from right to left, as it does exactly in Arabic. */
export const isLocaleIsAR = (): boolean => direction.isRTL;
