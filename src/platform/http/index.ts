import type { WithoutCache } from './contract';

/** The phone's HTTP client has no cache from the start. */
export const withoutCache: WithoutCache = {};
