/** Always false, because there is no layout for tablets yet. */
export const IS_IPAD: boolean = false;
