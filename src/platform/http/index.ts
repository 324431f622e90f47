import type { Unkept } from './contract';

/** The phone's HTTP client keeps no answers from the start. */
export const unkept: Unkept = {};
