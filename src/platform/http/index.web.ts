/*
 * Makes the browser neither answer a request from its HTTP cache nor store the response there.
 */
import type { WithoutCache } from './contract';

export const withoutCache: WithoutCache = { cache: 'no-store' };
