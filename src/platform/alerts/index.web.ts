/*
 * Offers the browser's shared queue and the component that draws it.
 */
import type { Alerts } from './contract';
import { queue } from './queue.web';

export { AlertHost } from './AlertHost.web';
export const alerts: Alerts = queue;
