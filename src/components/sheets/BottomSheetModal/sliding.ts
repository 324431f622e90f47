/** Duration in ms of the animation with which a sheet slides in or out. */
export const SLIDING = 250;
