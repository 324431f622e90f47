/** Screens that ask take their phone layout: there is none for an iPad yet. */
export const IS_IPAD: boolean = false;
