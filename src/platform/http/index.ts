import type { WithoutCache } from './contract';

/** The phone's HTTP client is built without a cache. */
export const withoutCache: WithoutCache = {};
